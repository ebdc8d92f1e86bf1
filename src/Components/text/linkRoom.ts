/** Lets a pressable text take presses around it without moving its neighbours. A text has no `hitSlop`. */
export const linkRoom = { paddingVertical: 10, marginVertical: -10 };
