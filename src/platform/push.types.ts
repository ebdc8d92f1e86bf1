export type Unsubscribe = () => void;

export interface NotificationTexts {
  title?: string | null;
  body?: string | null;
}

export interface PushMessage {
  data?: Record<string, unknown>;
  notification?: NotificationTexts | null;
}

/** Both push channels of the device, and its notifications. */
export interface Push {
  /** False on an emulator and in a browser. */
  isPhysicalDevice: boolean;
  /** Android shows a notification only through a channel; elsewhere this does nothing. */
  createChannel(): Promise<void>;
  hasPermission(): Promise<boolean>;
  requestPermission(): Promise<boolean>;

  getPlatformToken(): Promise<string>;
  /** Fails while the messaging service is out of reach; null where there is no such service. */
  getMessagingToken(): Promise<string | null>;
  onMessagingToken(listener: (token: string) => void): Unsubscribe;

  /** From now on what `show` is given appears also while the application is in view, without sound or badge. */
  presentInForeground(): void;
  /** A message that arrives while the application is in view. The system does not show it. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  show(texts: NotificationTexts): Promise<unknown>;

  /** A notification was tapped before now, as the one that started the application was. */
  wasTapped(): boolean;
  onTap(listener: () => void): Unsubscribe;
}
