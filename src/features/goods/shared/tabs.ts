export enum GoodsTab {
  atPickPoint = 'atPickPoint',
  issued = 'issued',
  returns = 'returns',
  surplus = 'surplus',
}

/** The sub-tabs of `GoodsTab.returns`. */
export enum IssuedGoodsTab {
  fromClient = 'fromClient',
  forUtilization = 'forUtilization',
  deliveryErrors = 'deliveryErrors',
  cardboard = 'cardboard',
}
