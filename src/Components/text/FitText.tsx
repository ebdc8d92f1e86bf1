import { AppText, type AppTextProps } from './AppText';

/** A text that shrinks until it fits its `numberOfLines`. */
export function FitText(props: AppTextProps) {
  return <AppText adjustsFontSizeToFit minimumFontScale={0.6} {...props} />;
}
