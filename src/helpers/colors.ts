export const colors = {
  primary: '#5B21B6',
  primaryDark: '#431589',
  primaryMute: '#F3EEFC',
  white: '#FFFFFF',
  whiteTransparent: 'rgba(255, 255, 255, 0.75)',
  black: '#1C1C1C',
  gray: '#666666',
  grayLight: '#D5D5D5',
  grayLighter: 'rgba(0, 0, 0, 0.1)',
  grayMute: '#707070',
  grayBorder: '#E4E4E4',
  grayText: '#707070',
  grayBackground: '#F5F5F5',
  disabled: '#DCDCDC',
  warning: '#D97706',
  danger: '#EB3546',
  success: '#1EA52D',
  yellow: '#D9A100',
  blue: '#1D6FE0',
  orange: '#E47B00',
  critical: '#C81E2E',
  green: '#117532',
  gallery: '#EFEFEF',
  alto: '#DADADA',
  alabaster: '#F9F9F9',
  boulder: '#707070',
  cornflowerBlue: '#5B82EE',
} as const;

export type ColorName = keyof typeof colors;

export function hexToRgb(text: string): { r: number; g: number; b: number } | null {
  const digits = /^#?([\da-f]{3}|[\da-f]{6})$/i.exec(text)?.[1];
  if (!digits) return null;
  const value = Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
  return { r: value >> 16, g: (value >> 8) & 255, b: value & 255 };
}
