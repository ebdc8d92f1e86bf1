import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { AppText } from './AppText';
import { borderRadius } from './borderRadius';
import { colors } from './colors';

export const ButtonTypes = { primary: 'primary', secondary: 'secondary', tertiary: 'tertiary' } as const;
export type ButtonTypes = keyof typeof ButtonTypes;

export interface AppButtonProps extends TouchableOpacityProps {
  buttonType?: ButtonTypes;
}

export function AppButton({ buttonType = ButtonTypes.primary, style, children, ...rest }: AppButtonProps) {
  const { bgDefault, contentDefault } = colors.button[buttonType];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      {...rest}
      style={[styles.button, style, { backgroundColor: rest.disabled ? colors.button.bgDisabled : bgDefault }]}
    >
      <AppText fontWeight={500} selectable={false} style={[styles.title, { color: contentDefault }]}>
        {children}
      </AppText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', paddingVertical: 15, paddingHorizontal: 40, borderRadius: borderRadius.BRx5 },
  title: { fontSize: 17, textAlign: 'center' },
});
