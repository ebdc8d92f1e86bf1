export const ACCESS_TOKEN_HEADER_NAME = 'X-Token';
export const ELOCK_ACCESS_TOKEN_HEADER_NAME = 'X-ELOCK-Token';
export const PICK_POINT_EXTERNAL_ID_HEADER_NAME = 'X-PickPoint-External-Id';
