// The sheets bring the animation and gesture libraries with them, so they load with the first modal.
export const sheets = {
  bottom: () => (require('./CustomModalBottomSheet') as typeof import('./CustomModalBottomSheet')).CustomModalBottomSheet,
  center: () => (require('./CustomModalCenterSheet') as typeof import('./CustomModalCenterSheet')).CustomModalCenterSheet,
};

export type Sheets = typeof sheets;
