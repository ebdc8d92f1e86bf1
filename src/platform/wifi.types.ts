export interface Wifi {
  /** Whose rules hold for joining and leaving a network: "android" or "ios". */
  platform: string;
  /** Android lets only an application with the fine location look for networks. */
  requestLocationPermission(): Promise<boolean>;
  /** A WPA network that is not hidden. */
  join(ssid: string, password: string): Promise<unknown>;
  leave(ssid: string): Promise<unknown>;
}
