import { useNavigation } from '@react-navigation/native';
import { AppButton, type AppButtonProps } from '@/Components/buttons/AppButton';
import { BaseScreen, type BaseScreenProps } from '@/Components/screen/BaseScreen';

type Props = Pick<BaseScreenProps, 'children' | 'showSpinner'> & { action?: Pick<AppButtonProps, 'title' | 'onPress' | 'disabled'> };

/** A frame whose main button goes back, with the screen's own action above it. */
export function ReturnScreen({ action, ...frame }: Props) {
  const navigation = useNavigation();
  return (
    <BaseScreen
      {...frame}
      titleBtn="Вернуться"
      onPressBtn={() => navigation.goBack()}
      actions={action && <AppButton {...action} type="secondary" size="full" />}
    />
  );
}
