export type CorrectionAction = 'CREATE' | 'UPDATE' | 'DELETE';
type CorrectionKind = 'employeeRegularisation' | 'supervisorRegularisation';

export interface LogTimes {
  siteId: string;
  shiftId?: string;
  start: number;
  end?: number;
  roleId: string;
}

export interface Correction {
  action: CorrectionAction;
  kind: CorrectionKind;
  status: 'AWAITING_APPROVAL' | 'REJECTED';
  reason: string;
  othersRemark: string;
  modifiedOn: number;
  /** Whose decision it waits for. */
  waitsFor: string;
  /** What an UPDATE asks for. */
  proposal?: LogTimes;
  escalatedByName?: string;
  escalateComment?: string;
}

export interface Log extends LogTimes {
  id: string;
  empId: string;
  /** False for a log that was asked for and not approved. */
  counts: boolean;
  startPosition?: { latitude: number; longitude: number };
  endPosition?: { latitude: number; longitude: number };
  correction?: Correction;
  /** Worked on a weekly off, which somebody still has to look at. */
  isInReview?: boolean;
}
