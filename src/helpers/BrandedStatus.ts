export const BrandedStatus = {
  nonBranded: 'nonBranded',
  requestBranded: 'requestBranded',
  branded: 'branded',
} as const;

export type BrandedStatus = (typeof BrandedStatus)[keyof typeof BrandedStatus];
