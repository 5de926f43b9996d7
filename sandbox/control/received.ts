import type { MarkingReply } from '../../src/store/types';

/** What the app has sent, kept so that a test can count it. */
interface ReceivedMarking {
  reqUuid: string;
  /** Sent more than once under the same id when above 1; it counts once. */
  times: number;
  sentBy: string;
  empId: string;
  timestamp: string;
  siteId: string;
  isOffline: boolean;
  supervisor: boolean;
  pictureLength: number;
  reply: MarkingReply;
}

interface ReceivedPicture {
  timestamp: string;
  uuids: string[];
  pictureLength: number;
}

export class Received {
  markings: ReceivedMarking[] = [];
  pictures: ReceivedPicture[] = [];
  deviceTokens: { empId: string; platform: string }[] = [];
  analytics: unknown[] = [];
}
