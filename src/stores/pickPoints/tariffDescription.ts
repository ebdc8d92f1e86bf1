import { jsonList } from '@/helpers/answers';

/** One text for each line of the terms. */
export const parseTariffDescription = (text: string | null | undefined) => jsonList<string>(text);
