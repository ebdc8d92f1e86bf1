export function remUnit(screenWidth: number): number {
  if (screenWidth <= 360) return 9;
  if (screenWidth <= 400) return 10;
  return screenWidth < 600 ? 11 : 12;
}
