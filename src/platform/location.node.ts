export const requestLocationAccess = async (): Promise<boolean> => true;
