import { customModalStore } from '@/helpers/modalQueue';
import { chooseGroup } from '@/navigation/groups';
import { instance } from '@/stores/holder';

/** More is to be shown than the sign-in screens: another group of routes, or a modal such as the offer of an update. */
export const needsMainScreens = () => chooseGroup(instance().appStore) !== 'signedOut' || Boolean(customModalStore.currentModal);
