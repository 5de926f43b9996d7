/*
 * Turns the state of a resignation into what a screen can show: a badge, dated rows, an action
 * label and the places to navigate to. The functions only read a SectionState and keep nothing
 * between calls. sectionLook first sets apart the case where a new resignation is possible, and
 * asks the helpers for dates and action in the other cases. viewOnlyTargets is independent of it
 * and serves sections that have no buttons.
 */
import type { Destination } from '@/services/navigation';
import { colors } from '@/ui/theme';

export interface SectionState {
  /** The resignation's status; "" without one. */
  status: string;
  /**
   * Matters for an approved resignation only, whose badge says "Clearance Pending" until this is
   * true.
   */
  hasClearanceData: boolean;
  /** Formatted for reading; "" when unknown. */
  requestedOn: string;
  /**
   * Shown for APPROVED only, as the notice date is for PENDING only, so the two don't appear
   * together.
   */
  lastWorkingDay: string;
  lastWorkingdayNotice: string;
  /** Spelt so. */
  isWithdrawnByManger: boolean;
  canReapplyPostCoolingPeriod: boolean;
}

interface Badge {
  text: string;
  ground?: string;
  color: string;
}

const refused = { ground: colors.lightRed, color: colors.redText };

const badges: Partial<Record<string, Badge>> = {
  PENDING: { text: 'In Review', ground: colors.lightYellow, color: colors.navyBlue },
  APPROVED: { text: 'Approved', ground: colors.greenApproved, color: colors.greenText },
  WITHDRAWN: { text: 'Manager Revoked Resignation', ...refused },
  REJECTED: { text: 'Rejected', ...refused },
  EXPIRED: { text: 'Expired', ground: colors.disableGrey, color: colors.navyBlue },
};
const clearancePending: Badge = { text: 'Clearance Pending', ground: colors.hyperLinkBlueLight, color: colors.hyperlinkBlue };
/**
 * For a status without an entry in badges: no text and no ground, so readers must cope with a
 * missing ground.
 */
const unknown: Badge = { text: '', color: colors.primaryBlueSolid };

function actionFor({ status, canReapplyPostCoolingPeriod }: SectionState) {
  if (status === 'PENDING') return 'Withdraw';
  const isRefused = status === 'REJECTED' || status === 'WITHDRAWN';
  // An expired request can be repeated at once, a refused one only when
  // canReapplyPostCoolingPeriod is set. An approved one gets no action.
  return status === 'EXPIRED' || (isRefused && canReapplyPostCoolingPeriod) ? 'Re-apply' : undefined;
}

function datesOf({ status, requestedOn, lastWorkingDay, lastWorkingdayNotice }: SectionState) {
  const isRefused = status === 'REJECTED' || status === 'WITHDRAWN';
  const rows = [
    [isRefused ? 'Updated on' : 'Requested on', requestedOn],
    ['Last working day as per Notice Period', status === 'PENDING' ? lastWorkingdayNotice : ''],
    ['Last working day', status === 'APPROVED' ? lastWorkingDay : ''],
  ] as const;
  // A row whose date is "" disappears together with its label.
  return rows.filter(([, date]) => date);
}

/** What the section says of a resignation. Without one, or after the employee's own withdrawal, it offers a new one. */
export function sectionLook(state: SectionState) {
  const { status, hasClearanceData, isWithdrawnByManger } = state;
  // Callers must check isFree first, since badge, dates and action exist only where it is false.
  if (!status || (status === 'WITHDRAWN' && !isWithdrawnByManger)) return { isFree: true } as const;
  const badge = status === 'APPROVED' && !hasClearanceData ? clearancePending : (badges[status] ?? unknown);
  return { isFree: false, badge, dates: datesOf(state), action: actionFor(state) } as const;
}

/** Where a section without buttons leads: to the form, or to the official details. */
export function viewOnlyTargets({ status, isWithdrawnByManger, canReapplyPostCoolingPeriod: canReapply }: SectionState): Destination[] {
  const form: Destination = { route: 'SeparationRequest' };
  if (status === 'PENDING') return [{ route: 'OfficialDetail' }, form];
  const isOver = status === 'REJECTED' || status === 'WITHDRAWN';
  if (!status || canReapply || (isOver && !isWithdrawnByManger)) return [form];
  return [{ route: 'OfficialDetail', params: { scrollToBottom: true } }];
}
