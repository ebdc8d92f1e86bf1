/** The photos that show how an electronic lock was fitted. */
export const ELockPhoto = {
  doorFromInsidePhoto: 'doorFromInsidePhoto',
  doorFromTheEndPhoto: 'doorFromTheEndPhoto',
  controllerPhoto: 'controllerPhoto',
} as const;

export type ELockPhoto = keyof typeof ELockPhoto;

/** The kinds of media of a pick point, or of an order to open one. */
export const PhotoType = {
  generalPhoto: 'generalPhoto',
  nightlyGeneralPhoto: 'nightlyGeneralPhoto',
  bracketPhoto: 'bracketPhoto',
  fittingRoomsPhoto: 'fittingRoomsPhoto',
  warehouseAreaPhoto: 'warehouseAreaPhoto',
  clientAreaPhoto: 'clientAreaPhoto',
  surveillancePhoto: 'surveillancePhoto',
  surveillanceInWarehousePhoto: 'surveillanceInWarehousePhoto',
  video: 'video',
  leaseDocument: 'leaseDocument',
  btiDocument: 'btiDocument',
  paymentDocument: 'paymentDocument',
  leaseDocumentEditArea: 'leaseDocumentEditArea',
  btiDocumentEditArea: 'btiDocumentEditArea',
  counterPhoto: 'counterPhoto',
  entrancePhoto: 'entrancePhoto',
  insidePhoto: 'insidePhoto',
  ...ELockPhoto,
} as const;

export type PhotoType = (typeof PhotoType)[keyof typeof PhotoType];
