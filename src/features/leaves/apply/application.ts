/*
 * Describes a complete leave application and turns it into the form data for the service. Fields
 * that don't apply become false or undefined in one table, and a last pass appends the rest in the
 * table's order.
 */
import type { PickedDocument } from '@/platform/documentPicker';
import { files } from '@/platform/files';
import type { Day } from '@/store/types';
import { compOffName } from '../history/history';
import type { LeaveTypeOption } from './leaveTypes';

export interface Application {
  type: LeaveTypeOption;
  startDate: Day;
  endDate: Day;
  siteId: string;
  duration: 'FULL_DAY' | 'HALF_DAY';
  slot: 'FIRST_HALF' | 'SECOND_HALF';
  message: string;
  /** A chosen document is sent even if the leave type needs none. */
  document?: PickedDocument;
  isForOthers: boolean;
}

/**
 * A half day left over from another leave type does not count once the current type allows none.
 */
export const isHalfDay = ({ type: { isHalfDayAllowed = false }, duration }: Application) => isHalfDayAllowed && duration === 'HALF_DAY';

/** The body for the service, which needs the fields in this order. */
export async function toFormData(application: Application): Promise<FormData> {
  const { type, document } = application;
  const isCompOff = type.name === compOffName;
  // A full day of a type that allows half days sends leaveDuration without leaveSlot; a type that
  // allows none sends neither.
  const fields: [name: string, value: string | Blob | false | undefined][] = [
    ['startDate', application.startDate],
    ['endDate', application.endDate],
    ['siteId', application.siteId],
    ['leaveDuration', type.isHalfDayAllowed && application.duration],
    ['leaveSlot', isHalfDay(application) && application.slot],
    ['reason', application.message.trim()],
    ['file', document && (await files.toFormPart(document.uri, document))],
    isCompOff ? ['compOffName', 'COMP_OFF'] : ['leaveName', type.name],
    ['isApplyLeaveOthers', application.isForOthers && 'true'],
  ];
  const form = new FormData();
  // Compares with false and undefined exactly, so an empty reason is still sent.
  for (const [name, value] of fields) if (value !== false && value !== undefined) form.append(name, value);
  return form;
}
