/** For a notice above a list whose rows reach the edges of the screen. */
export const noticeStyle = { paddingHorizontal: 16, paddingVertical: 8 };

/** Lets the last row be scrolled out from under the scanner's button. */
export const listStyle = { paddingBottom: 104 };
