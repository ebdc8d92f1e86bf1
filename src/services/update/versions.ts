import { get } from '@/api/http';
import { baseUrlReady } from '@/api/nodes';
import { device } from '@/platform/device';
import { appManifest } from '@/platform/manifest';

export const APPLE_BRAND = 'Apple';

export enum UpdateTypes {
  SOFT = 'SOFT',
  HARD = 'HARD',
}

type ServerVersion = number | string | null;
type VersionAnswer = Partial<Record<`${'android' | 'ios'}_${'actual' | 'min'}`, ServerVersion>>;

export type UpdateDecision = { updateType: UpdateTypes; needToUpdate: boolean; version: number };

export async function getAppVersionFromBackend(): Promise<VersionAnswer> {
  await baseUrlReady();
  return get<VersionAnswer>('/api/v2/version');
}

/** The server wraps the version in two leading characters and one trailing one: 1234567 is 3456. */
export const formatAppVersionFromBackend = (value?: ServerVersion) => (value ? Number.parseInt(String(value).slice(2, -1), 10) : 0);

export const getAppVersionFromClient = () => Number.parseInt(appManifest.version.replaceAll('.', ''), 10) || 0;

/** Only the two server numbers say whether an update is hard: a client below the minimum still gets the soft offer while a newer version exists. */
export function decideUpdate(client: number, min: number, actual: number): UpdateDecision {
  return min >= actual
    ? { updateType: UpdateTypes.HARD, needToUpdate: client < min, version: min }
    : { updateType: UpdateTypes.SOFT, needToUpdate: client < actual, version: actual };
}

export async function needToUpdateApp(): Promise<UpdateDecision> {
  const answer = await getAppVersionFromBackend();
  const system = device.brand === APPLE_BRAND ? 'ios' : 'android';
  return decideUpdate(
    getAppVersionFromClient(),
    formatAppVersionFromBackend(answer[`${system}_min`]),
    formatAppVersionFromBackend(answer[`${system}_actual`]),
  );
}
