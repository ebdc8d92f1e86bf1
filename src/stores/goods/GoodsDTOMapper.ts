import type { GoodsDTO } from '@/api/requests/goods.types';
import { CLIENT_CODE, GoodsStatus } from '@/stores/enums';
import type { ObservedFields } from './Goods';
import { InfoGood } from './InfoGood';
import type { Readers } from './withOneSignal';

/**
 * How an item reads its fields from the server's record, with the defaults of `Goods.create`. They are not copied:
 * for a full point that takes as long as parsing the answers.
 */
export const GoodsDTOMapper: Readers<ObservedFields, GoodsDTO> = {
  id: (dto) => dto.id ?? 0,
  itemUid: (dto) => dto.item_uid ?? '',
  status: (dto) => dto.status ?? GoodsStatus.unknown,
  statusUpdated: (dto) => dto.status_updated ?? '',
  cell: (dto) => dto.cell ?? 0,
  transferBoxId: (dto) => dto.transfer_box_id,

  scannedCode: (dto) => dto.scanned_code ?? '',
  shkCode: (dto) => dto.shk_code,
  stickerCode: (dto) => dto.sticker_code,
  barcode: (dto) => dto.barcode,
  extBarcode: (dto) => dto.ext_barcode,
  zlItem: (dto) => dto.zl_item,

  info: (dto) => InfoGood.fromDTO(dto.info),
  vendorCode: (dto) => dto.vendor_code,
  modelCode: (dto) => dto.model_code,
  mark: (dto) => dto.mark,
  manualDefectMark: () => false,

  price: (dto) => dto.price ?? 0,
  currency: (dto) => dto.currency ?? '',
  paymentType: (dto) => dto.payment_type,
  paymentTypeValue: (dto) => dto.payment_type_value,
  isPaid: (dto) => dto.is_paid ?? false,
  saleConditions: (dto) => dto.sale_conditions ?? 0,

  tryOn: (dto) => dto.try_on ?? false,
  buyerCode: (dto) => (dto.try_on ? CLIENT_CODE : ''),
  willDelivery: () => true,
  reason: () => '',
  isValidated: () => false,

  rid: (dto) => dto.rid,
  smId: (dto) => dto.sm_id,
  delivery: (dto) => dto.delivery,
  officeDestination: (dto) => dto.office_destination,
  excise: (dto) => dto.excise,
  needTrustSign: (dto) => dto.need_trust_sign ?? false,
  trustSignEquation: (dto) => dto.trust_sign_equation,
  needPaymentForGiveout: (dto) => dto.need_payment_for_giveout ?? false,
};
