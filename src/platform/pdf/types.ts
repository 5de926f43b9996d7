import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewProps {
  /** Of the web, and signed: it is fetched without the token. */
  address: string;
  /** There is something to see. */
  onLoad(): void;
  /** The document couldn't be fetched or read. */
  onError(): void;
  /** What a screen reader calls it. */
  label: string;
  style?: StyleProp<ViewStyle>;
}
