import type { RequestStatus } from '@/features/approvals';
import type { Day, LeaveFilterOption } from '@/store/types';
import type { LeaveApprovalQuery, LeaveFilterSelection } from './types';

export const noFilter: LeaveFilterSelection = { startDate: '', endDate: '', site: [], role: [] };

/** What taking one of its chips away changes in a filter. */
export const withoutPart: Record<'dates' | 'sites' | 'roles', Partial<LeaveFilterSelection>> = {
  dates: { startDate: '', endDate: '' },
  sites: { site: [] },
  roles: { role: [] },
};

export const checkIsFilterEmpty = ({ startDate, endDate, site, role }: LeaveFilterSelection) =>
  !startDate && !endDate && site.length === 0 && role.length === 0;

const idsOf = (options: readonly LeaveFilterOption[]) => options.map(({ uuid }) => uuid);

/** The body of a question to the service. A range with only one end is left out. */
export const toQuery = (status: RequestStatus, { startDate, endDate, site, role }: LeaveFilterSelection): LeaveApprovalQuery => ({
  status,
  ...(startDate && endDate ? { startDate, endDate } : { startDate: '', endDate: '' }),
  siteIds: idsOf(site),
  roleIds: idsOf(role),
});

export const isTicked = (selection: LeaveFilterSelection, { type, uuid }: LeaveFilterOption) =>
  idsOf(selection[type]).includes(uuid);

export function toggle(selection: LeaveFilterSelection, option: LeaveFilterOption): LeaveFilterSelection {
  const others = selection[option.type].filter(({ uuid }) => uuid !== option.uuid);
  return { ...selection, [option.type]: isTicked(selection, option) ? others : [...others, option] };
}

/** Makes a text of the filter that doesn't depend on the order of the ticks. */
const textOf = ({ startDate, endDate, site, role }: LeaveFilterSelection) =>
  JSON.stringify([startDate, endDate, idsOf(site).sort(), idsOf(role).sort()]);

/** Whether the filter can be applied: its range has both ends or none, and it differs from the filter in force. */
export const canApply = (selection: LeaveFilterSelection, current: LeaveFilterSelection) =>
  !selection.startDate === !selection.endDate && textOf(selection) !== textOf(current);

/** The field that the next day fills. */
export type ActiveDate = 'FROM' | 'TO' | '';

/** Puts a tapped day into the active field, unless the range would end before it begins. */
export function pickDay(selection: LeaveFilterSelection, active: ActiveDate, day: Day): [LeaveFilterSelection, ActiveDate] {
  const { startDate, endDate } = selection;
  if (active === 'FROM' && (!endDate || day <= endDate)) return [{ ...selection, startDate: day }, 'TO'];
  if (active === 'TO' && (!startDate || startDate <= day)) return [{ ...selection, endDate: day }, ''];
  return [selection, active];
}
