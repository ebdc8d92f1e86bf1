import { instance } from '@/stores/holder';

export const pushClickNavigator = {
  /** Only raises the flag: the notices open once there is a screen to open them from. */
  navigate: () => instance().appStore.setPushClick(true),
};
