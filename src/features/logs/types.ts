import type { LatLong, Log, Role, UtcText } from '@/store/types';

/** A log as the screens show it: with the times that it asks for while a change waits. */
export interface LogRow extends Role {
  _id: string;
  siteId: string;
  shiftId?: string;
  loginTime: UtcText;
  logoutTime?: UtcText;
  /** In seconds; missing while the shift runs. */
  duration?: number;
  loginLocation?: LatLong;
  logoutLocation?: LatLong;
  regularisationStatus: string;
  /** What the latest correction asks for. */
  action?: Log['action'];
  regularisationReason: string;
  othersRemark: string;
  weekOffReviewDetails?: Log['weekOffReviewDetails'];
}
