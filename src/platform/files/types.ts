import type { ImageSourcePropType } from 'react-native';

export interface DownloadRequest {
  url: string;
  /** With its ending. */
  fileName: string;
  mimeType: string;
  /** Stands in the phone's notification of the download. */
  notice: string;
  /** Takes the place of what the app has saved under that name before. */
  replacesOlder?: boolean;
  /** Whether whoever asked for it is still there. The next person gets no file of theirs. */
  isWanted(): boolean;
}

export interface Downloaded {
  /** What `open` takes. Good until the app closes. */
  path: string;
  /** The name that it got: another than was asked for where a file had that one already. */
  fileName: string;
  /**
   * Whether the person finds it among their downloads. Where they don't let the app in there, or a site doesn't let the
   * file be read, only the path leads to it.
   */
  isInDownloads: boolean;
}

/** Files by their path, which stays the same text after a restart. */
export interface Files {
  readBase64(path: string): Promise<string>;
  /** Settles once the bytes are safe on the device. */
  writeBase64(path: string, base64: string): Promise<void>;
  writeBytes(path: string, bytes: ArrayBuffer): Promise<void>;
  /** Keeps what a library left at a passing address ("file:", "blob:", "data:"). Settles like writeBase64. */
  copyFrom(address: string, path: string): Promise<void>;
  exists(path: string): Promise<boolean>;
  /** Deleting a file that isn't there is no failure. */
  remove(path: string): Promise<void>;
  /** A path in the app's document directory. */
  documentPath(name: string): string;
  /** Names in the document directory. */
  listDocuments(): Promise<string[]>;
  /** Saves a file of the web among the person's downloads. One of the same name stays there, unless `replacesOlder` says not. */
  download(request: DownloadRequest): Promise<Downloaded>;
  /** Shows a download in the system's viewer. Fails where there is none, or where a browser opens no tab. */
  open(path: string, mimeType: string): Promise<void>;
  /** The form part under which an HTTP client sends the file. */
  toFormPart(path: string, file: { name: string; type: string }): Promise<Blob>;
  /** What a picture view needs to show a stored picture; undefined while it is being read or when it is gone. */
  usePictureSource(path: string | null | undefined): ImageSourcePropType | undefined;
}
