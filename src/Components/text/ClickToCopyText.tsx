import type { GestureResponderEvent } from 'react-native';
import { errorText } from '@/helpers/errorText';
import { showError, showMsg } from '@/helpers/messages';
import { copyText } from '@/platform/clipboard';
import { AppText, type AppTextProps } from './AppText';

export interface ClickToCopyTextProps extends AppTextProps {
  children?: string | number | null;
}

export function ClickToCopyText({ onPress, ...rest }: ClickToCopyTextProps) {
  const copy = async (event: GestureResponderEvent) => {
    try {
      await copyText(String(rest.children));
      showMsg({ type: 'success', message: 'Текст успешно скопирован', duration: 1500 });
    } catch (error) {
      showError('Ошибка копирования текста', errorText(error));
    }
    onPress?.(event);
  };
  // Not a button: it often stands inside one.
  return <AppText accessibilityRole="link" primary {...rest} bold onPress={copy} />;
}
