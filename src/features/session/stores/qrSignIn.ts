import { requests } from '@/api/requests';
import { errorReporter } from '@/platform/errorReporter';

type SignInQr = Parameters<typeof requests.authUserByQr>[0];

/** Nothing for a text that is no other device's request to be signed in. */
export function readSignInQr(text: string): SignInQr | undefined {
  if (!['code', 'device_uuid', 'request_id'].every((word) => text.includes(word))) return undefined;
  try {
    const content = JSON.parse(text);
    if (typeof content !== 'object' || Array.isArray(content)) return undefined;
    const { code, device_uuid, request_id } = content;
    return { code, device_uuid, request_id };
  } catch {
    return undefined;
  }
}

/** The response policy tells the user of a failure. */
export async function confirmSignIn(qr: SignInQr): Promise<boolean> {
  try {
    return Boolean(await requests.authUserByQr(qr));
  } catch (error) {
    errorReporter.captureException(error);
    return false;
  }
}
