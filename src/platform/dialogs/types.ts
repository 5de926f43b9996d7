export interface DialogButton {
  text: string;
  onPress?(): void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface Dialogs {
  /** Asks or says something over everything else, one after the other. Gives what takes it away unanswered. */
  alert(
    title: string,
    message?: string,
    buttons?: readonly DialogButton[],
    options?: { cancelable?: boolean },
  ): () => void;
  toast(message: string): void;
}

export interface Alert {
  title: string;
  message: string;
  buttons: readonly DialogButton[];
  isCancelable: boolean;
}

export const buttonColours = { default: '#0059B2', cancel: '#050F24', destructive: '#DC4652' };
