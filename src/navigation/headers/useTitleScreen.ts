import { useRoute } from '@react-navigation/native';
import type { HeaderParams } from '../route';
import { type ScreenName, Titles } from '../screens';

export const useTitleScreen = (): string => Titles[useRoute().name as ScreenName] ?? '';

/** The parameters of the header's route; a route opened without any gives an empty record. */
export const useHeaderParams = <Params extends object = HeaderParams>() => (useRoute().params ?? {}) as Partial<Params>;
