import { useUsableHeight } from '../CustomModal/sheetLayout';

const SHORT_SCREEN_HEIGHT = 700;

/** On such a phone margins and pictures give way, so that the controls stay in sight. */
export const useIsShortScreen = () => useUsableHeight() < SHORT_SCREEN_HEIGHT;
