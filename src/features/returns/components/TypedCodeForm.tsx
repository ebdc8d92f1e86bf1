import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { BaseScreen } from '@/Components/screen/BaseScreen';

interface Props {
  description: string;
  titleBtn: string;
  code: string;
  /** A sticker may hold letters. */
  anyCharacters?: boolean;
  showSpinner?: boolean;
  onChange: (code: string) => void;
  onSubmit: (code: string) => unknown;
}

/** Stands in for a camera that does not work. */
export function TypedCodeForm({ description, code, anyCharacters, onChange, onSubmit, ...frame }: Props) {
  return (
    <BaseScreen {...frame} disableBtn={!code.trim()} onPressBtn={() => onSubmit(code)}>
      <BaseScreen.Description noMargin>{description}</BaseScreen.Description>
      <FromItem label="Введите ШК">
        <AppTextInput
          value={code}
          placeholder="1234567890"
          keyboardType={anyCharacters ? 'default' : 'numeric'}
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={onChange}
        />
      </FromItem>
    </BaseScreen>
  );
}
