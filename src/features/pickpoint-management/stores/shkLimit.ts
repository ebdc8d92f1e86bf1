/** By the slider's position, which counts from 1. */
const COEFFICIENTS = [1, 1.2, 1.5, 1.7, 2];

export const labels = COEFFICIENTS.map((value) => ({ label: value.toFixed(1), value }));

export const getValue = (key: number) => COEFFICIENTS[key - 1] ?? 1;

export const getKey = (coefficient: number) => COEFFICIENTS.indexOf(coefficient) + 1 || 1;

/** Goods a day for each square metre. */
export function getMultiplier(area = 0) {
  if (area <= 30) return 18;
  if (area <= 50) return 17;
  return area <= 70 ? 16 : 15;
}

export const getLimit = (area: number | undefined, coefficient: number) => Math.round((area || 1) * getMultiplier(area) * coefficient);
