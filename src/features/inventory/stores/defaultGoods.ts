import { type AutoWriteOffSkReason, CellBoxType, GoodsStatus } from '@/stores/enums';

/** An item for which money is or will be held back. */
export interface HangingGoods {
  id: number;
  price: number;
  currency: string;
  vendorCode: number;
  status: GoodsStatus;
  statusDescription: string;
  type: CellBoxType;
  days: number;
  description: string;
  scannedCode: string;
  statusUpdated: string;
  cell: number;
  /** 0 while nobody has disputed it. */
  ticketId: number;
  /** 0 when the record names no item. */
  shk: number;
  reason?: AutoWriteOffSkReason;
  info: {
    brand: string;
    color: string;
    goodsSize: string;
    name: string;
    noReturn: boolean;
    picsCnt: number;
    adult: boolean;
    parentId: number;
  };
  buyer: { country: string; phone: number; name: string; userId: number };
  employee: { id: number; firstName: string; lastName: string; middleName: string; phone: number; country: string };
}

export const defaultGoods: HangingGoods = {
  id: 0,
  price: 0,
  currency: '',
  vendorCode: 0,
  status: GoodsStatus.delivered,
  statusDescription: '',
  type: CellBoxType.expired,
  days: 0,
  description: '',
  scannedCode: '',
  statusUpdated: '',
  cell: 0,
  ticketId: 0,
  shk: 0,
  info: { brand: '', color: '', goodsSize: '', name: '', noReturn: true, picsCnt: 0, adult: false, parentId: 0 },
  buyer: { country: 'RU', phone: 0, name: '', userId: 0 },
  employee: { id: 0, firstName: '', lastName: '', middleName: '', phone: 0, country: 'RU' },
};
