export interface DialogButton {
  text: string;
  onPress?(): void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface Dialogs {
  /** Like the system's alert, and seen in a browser too. */
  alert(title: string, message?: string, buttons?: readonly DialogButton[], options?: { cancelable?: boolean }): void;
  toast(message: string): void;
}
