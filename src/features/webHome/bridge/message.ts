import type { WebPageMessage } from '@/platform/webPage';
import { isWebAppAddress, isWebAppOrigin } from '../addresses';

export interface FileAction {
  /** The first is spelt so. */
  action: 'DOWNLAOD_FILE' | 'SHARE_FILE';
  fileUrl: string;
  fileType?: string;
}

/** A command's text, or a value that the page sent as JSON. */
export type HomeWebMessage = unknown;

/** Whether the firm's own page speaks: neither one of another host, nor a frame inside the page. */
export const isFromWebApp = ({ origin, url }: WebPageMessage) => isWebAppOrigin(origin) && isWebAppAddress(url);

/** Reads a message, which is JSON or a plain text. The case of a plain text doesn't count. */
export function readMessage(text: string): HomeWebMessage {
  try {
    return JSON.parse(text);
  } catch {
    return text.toLowerCase();
  }
}

export function asFileAction(message: HomeWebMessage): FileAction | undefined {
  const { action, fileUrl, fileType } = Object(message) as { [Field in keyof FileAction]?: unknown };
  if ((action !== 'DOWNLAOD_FILE' && action !== 'SHARE_FILE') || typeof fileUrl !== 'string') return undefined;
  return { action, fileUrl, fileType: typeof fileType === 'string' ? fileType : undefined };
}

/** Where the page is. A browser can't look into another host's page, which tells it itself. */
export function placeIn(message: HomeWebMessage, { origin, url }: WebPageMessage): string {
  const told = (Object(message) as { url?: unknown }).url;
  return typeof told === 'string' && URL.canParse(told) && new URL(told).origin === origin ? told : url;
}
