export const requestLocationAccess = async (): Promise<boolean> => true;

/** A test puts the device somewhere by setting `current`. */
export const devicePosition: { current?: { latitude: number; longitude: number } } = {};

export const getDevicePosition = async () => devicePosition.current;
