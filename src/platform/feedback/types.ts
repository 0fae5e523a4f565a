export type ToastDuration = 'short' | 'long';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** Whether a tap beside the alert or the back key closes it; not so unless asked for. */
  cancelable?: boolean;
}

/** Short messages and alerts in the form that the platform gives them. Both return at once. */
export interface Feedback {
  toast(message: string, duration?: ToastDuration): void;
  /** Without buttons the alert has the platform's single OK. */
  alert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void;
}
