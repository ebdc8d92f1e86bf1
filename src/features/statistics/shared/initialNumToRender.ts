/** The rows that a list draws before the first scroll. */
export const INITIAL_NUM_TO_RENDER = 20;
