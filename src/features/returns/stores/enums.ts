export enum LoadGoodsStatus {
  /** The item was issued, and the server finds it only together with its buyer's phone. */
  phoneRequired = 0,
  loaded = 1,
  /** Nothing was asked, or no answer came. */
  notLoaded = 2,
  /** The server does not know the code. */
  notFound = 3,
}

/** How a return was started, which decides where it goes on. */
export enum ReturnGoodsProcessType {
  RETURN_BY_SHK = 'RETURN_GOOD_BY_SHK',
  RETURN_BY_CLIENT_QR = 'RETURN_GOOD_BY_CLIENT_QR',
  RETURN_FROM_HOME_BY_SHK = 'RETURN_FROM_HOME_BY_SHK',
  RETURN_FROM_HOME_BY_CLIENT_QR = 'RETURN_FROM_HOME_BY_CLIENT_QR',
}

export enum RepkgStep {
  /** Choose the safe package. */
  first = 1,
  /** Repack, and stick the new sticker on. */
  second = 2,
  /** Scan the new sticker. */
  third = 3,
  /** Done. */
  fourth = 4,
}
