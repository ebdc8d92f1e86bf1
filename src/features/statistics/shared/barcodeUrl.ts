import { buildFullUrl } from '@/api/nodes';

/** The address of a barcode picture on the current shard. The picture fetches it by itself, without the client's headers. */
export const getBarcodeUrl = (code: string, width: number, height: number) => buildFullUrl(`/api/v2/barcode/${code}/${width}/${height}`);
