import type { GoodsDTO, GoodsRecord } from '@/api/requests/goods.types';

/** Key by key: several times faster than the general conversion, and it leaves behind what nobody reads. */
export function GoodsDTOMapper(dto: GoodsDTO): GoodsRecord {
  const { buyer, info } = dto;
  return {
    id: dto.id,
    rid: dto.rid,
    shkCode: dto.shk_code,
    stickerCode: dto.sticker_code,
    barcode: dto.barcode,
    excise: dto.excise,
    vendorCode: dto.vendor_code,
    modelCode: dto.model_code,
    buyer: buyer ? { userId: buyer.user_id, name: buyer.name, mobile: buyer.mobile, userSid: buyer.user_sid } : undefined,
    delivery: dto.delivery,
    status: dto.status,
    extBarcode: dto.ext_barcode,
    cell: dto.cell,
    officeDestination: dto.office_destination,
    price: dto.price,
    info: info
      ? {
          name: info.name,
          color: info.color,
          brand: info.brand,
          goodsSize: info.goods_size,
          noReturn: info.no_return,
          picsCnt: info.pics_cnt,
          adult: info.adult,
          parentId: info.parent_id,
        }
      : undefined,
    statusUpdated: dto.status_updated,
    paymentType: dto.payment_type,
    paymentTypeValue: dto.payment_type_value,
    scannedCode: dto.scanned_code,
    currency: dto.currency,
    needTrustSign: dto.need_trust_sign,
    trustSignEquation: dto.trust_sign_equation,
    transferBoxId: dto.transfer_box_id,
    smId: dto.sm_id,
    tryOn: dto.try_on,
    itemUid: dto.item_uid,
    saleConditions: dto.sale_conditions,
    zlItem: dto.zl_item,
    mark: dto.mark,
    isPaid: dto.is_paid,
    needPaymentForGiveout: dto.need_payment_for_giveout,
  };
}
