export interface PickedDocument {
  uri: string;
  name: string;
  type: string;
  size: number;
}

export interface DocumentPicker {
  /** Null when the person cancelled. */
  pick(mimeTypes?: readonly string[]): Promise<PickedDocument | null>;
}
