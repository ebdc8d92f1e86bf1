export type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => unknown };

export type AlertOptions = {
  /** A tap outside or the back button may close the alert. Never on iOS. */
  cancelable?: boolean;
  /** Called when the alert was closed without a button. */
  onDismiss?: () => void;
};

export type ShownAlert = { title: string; message?: string; buttons?: AlertButton[]; options?: AlertOptions };

export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) => void;
