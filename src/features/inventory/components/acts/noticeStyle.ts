/** For a notice above a list whose rows reach the edges of the screen. */
export const noticeStyle = { paddingHorizontal: 16, paddingVertical: 8 };
