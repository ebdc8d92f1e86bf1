export const borderRadius = {
  BRx1: 4,
  BRx1_5: 6,
  BRx2: 8,
  BRx3: 12,
  BRx4: 16,
  BRx5: 20,
  BRx6: 24,
  BRx7: 28,
  BRx8: 32,
  BRx10: 40,
  BRfull: 100,
} as const;
