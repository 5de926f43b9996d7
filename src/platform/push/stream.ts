import { warn } from '../warn';
import type { PushMessage } from './types';

const firstPause = 5_000;
const longestPause = 5 * 60_000;

/**
 * Listens to the stream, with retries that grow rarer. A browser's own retries would come every few seconds for ever.
 */
export function listen(address: string, receive: (message: PushMessage) => void): () => void {
  let source: EventSource;
  let timer: ReturnType<typeof setTimeout>;
  let pause = firstPause;

  const open = () => {
    source = new EventSource(address);
    source.onopen = () => {
      pause = firstPause;
    };
    source.onmessage = ({ data }) => {
      try {
        receive(JSON.parse(data));
      } catch (error) {
        warn('A push message could not be read', error);
      }
    };
    source.onerror = () => {
      source.close();
      timer = setTimeout(open, pause);
      pause = Math.min(pause * 2, longestPause);
    };
  };
  open();
  return () => {
    source.close();
    clearTimeout(timer);
  };
}
