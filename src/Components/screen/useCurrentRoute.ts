import { useRoute } from '@react-navigation/native';

/** The route of the calling screen, also while another screen covers it. */
export const useCurrentRoute = (): string => useRoute().name;
