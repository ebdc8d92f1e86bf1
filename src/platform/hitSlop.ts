/** Props that let a button take presses this far around it. Spread them in place of `hitSlop`, which a browser ignores. */
export const hitSlop = (distance: number): object => ({ hitSlop: distance });
