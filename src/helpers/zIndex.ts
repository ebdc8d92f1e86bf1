export const MAX_Z_INDEX = 100;

/** Stacking order of the drop-down at `position` (0 is the topmost) among `count`. Serves as a style and as a drop-down's inputs. */
export const calczIndexDropDown = (position: number, count: number) => ({ zIndex: count - position });
