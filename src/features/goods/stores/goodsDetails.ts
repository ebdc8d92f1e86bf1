import { requests } from '@/api/requests';

/** What the catalogue says of a product. Null when it can't be asked: the goods' own facts are enough to show. */
export const loadGoodsDetails = (modelCode: number, vendorCode: number) =>
  requests.getGoodsDetails(modelCode, vendorCode).catch(() => null);
