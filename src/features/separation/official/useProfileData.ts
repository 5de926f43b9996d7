/*
 * Gathers the employee's profile from the store and from four look-ups: the record, the
 * supervisor, the tags and the resignation rules. Record and rules are combined by sectionState
 * into the SectionState that the resignation section is drawn from. The hook also sums up loading
 * and failure for the page, and hands out functions to load again, to withdraw and to reload the
 * record.
 */
import { fetchTags, getSupervisorDetails } from '@/services/employees';
import { readDate } from '@/services/dates';
import { getEmployeeProfileInfo } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectEmployeeId, useErrorOf, useRight } from '@/store/selectors';
import { dateText, filedClearance, isWithdrawnByManager, lastRefusal, noticeDays } from '../rules';
import { fetchResignationConfig, withdrawOwnResignation } from '../service';
import { useLookUp } from '../shared/useLookUp';
import type { Leaver, ResignationConfig } from '../types';
import { sortTags } from './cardRows';
import type { SectionState } from './sectionLook';

function sectionState(record: Leaver, rules: ResignationConfig): SectionState {
  // The record's own status goes first and the last refusal only fills in for an empty one. The
  // request date is the other way round: a refusal's date replaces the record's. The notice date
  // is counted from the record's own date, so with 60 notice days 1 March gives 30 April.
  const refusal = lastRefusal(record, rules);
  const requested = readDate(record.resignationInitiatedOn);
  return {
    status: record.resignationStatus || refusal?.resignationStatus || '',
    hasClearanceData: !!filedClearance(record),
    requestedOn: dateText(refusal ? refusal.resignationInitiatedOn : requested),
    lastWorkingDay: dateText(record.approvedLastWorkingDate),
    lastWorkingdayNotice: dateText(requested?.add(noticeDays(rules), 'day')),
    isWithdrawnByManger: isWithdrawnByManager(record),
    canReapplyPostCoolingPeriod: refusal?.canReapply ?? false,
  };
}

/** What the organisation holds of the signed-in employee. */
export function useProfileData() {
  const dispatch = useAppDispatch();
  const userData = useAppSelector(({ user }) => user.userData);
  const record = useAppSelector(({ user }) => user.epmloyeeData);
  const profilePic = useAppSelector(({ dashboard }) => dashboard.profilePic);
  const empId = useAppSelector(selectEmployeeId) ?? '';
  const recordFailure = useErrorOf('user', 'epmloyeeData');
  const mayResign = useRight('EMP_PROFILE:APPLY_OR_UPDATE_SELF_RESIGNATION');
  const { orgId = '', tags = [], reportsTo } = userData;

  const reloadRecord = () => getEmployeeProfileInfo(dispatch);
  const loads = {
    record: useLookUp(reloadRecord),
    supervisor: useLookUp(async () => {
      const found = await getSupervisorDetails({ userData });
      // Turns an empty answer into a failure, so that it is reported and load asks again. Without
      // reportsTo an empty answer is fine.
      if (reportsTo && !found._id) throw new Error('The supervisor could not be looked up');
      return found;
    }),
    tags: useLookUp(async () => (tags.length > 0 ? sortTags(await fetchTags(tags), userData) : undefined)),
    rules: useLookUp(() => fetchResignationConfig(orgId)),
  };
  const all = Object.values(loads);
  // Only look-ups that apply to this employee count for isLoading. With a record at hand, loading
  // ends as soon as one of these has finished, and the rest fill in later.
  const asked = [loads.record, loads.rules, ...(reportsTo ? [loads.supervisor] : []), ...(tags.length > 0 ? [loads.tags] : [])];
  const rules = loads.rules.answer;
  // Needs the right, active rules and a loaded record. Until the rules have arrived, resignation
  // is therefore undefined.
  const isOffered = mayResign && rules?.status === 'active' && !!record.uuid;
  return {
    userData,
    record,
    profilePic,
    supervisor: loads.supervisor.answer,
    rolesAndSites: loads.tags.answer,
    /** Missing where no resignation is offered. */
    resignation: isOffered ? sectionState(record, rules) : undefined,
    isLoading: record.uuid ? asked.every(({ isLoading }) => isLoading) : loads.record.isLoading,
    failure: recordFailure || all.map(({ failure }) => failure).find(Boolean),
    /** Asks again for what is missing. */
    load() {
      if (recordFailure || !record.uuid) loads.record.load();
      all.forEach(({ failure, load }) => failure && load());
    },
    withdraw: () => withdrawOwnResignation(orgId, empId),
    reloadRecord,
  };
}
