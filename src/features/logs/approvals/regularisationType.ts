/*
 * Works out which kinds of approval requests a person may decide, and reads from the filter which
 * kind is on show. The first path runs from the organisation's settings and the person's rights in
 * the store through a pure function; the second takes the first REQUEST_BY entry. The ids of the
 * filter entries double as the request types, so the two must stay the same.
 */
import type { RootState } from '@/store';
import { hasRight, selectOrgConfig } from '@/store/selectors';
import type { FilterObject, RegularisationType } from '@/store/types';

/** Both kinds, one, or "" for none. */
export type RegularisationTypes = RegularisationType | readonly RegularisationType[] | '';

/**
 * The order matters: the service asks in this order and takes the first answer for the employees'
 * one.
 */
const both = ['employeeRegularisation', 'supervisorRegularisation'] as const;

/** The filter's entries for who asks. */
export const employeeEntry = { id: 'employeeRegularisation', name: 'Employee' };
export const supervisorEntry = { id: 'supervisorRegularisation', name: 'Supervisor' };

interface Grounds {
  isEmpRegularisationEnabled: boolean;
  isRegularisationEnabled: boolean;
  hasSupervisorPermission: boolean;
  hasEmployeePermission: boolean;
}

/** The kinds of requests that a person may decide. */
export function getRegularisationType(grounds: Grounds): RegularisationTypes {
  // A kind needs both its setting and its permission. With the supervisors' setting off,
  // hasSupervisorPermission changes nothing.
  const decidesSupervisors = grounds.isRegularisationEnabled && grounds.hasSupervisorPermission;
  const decidesEmployees = grounds.isEmpRegularisationEnabled && grounds.hasEmployeePermission;
  if (decidesSupervisors) return decidesEmployees ? both : 'supervisorRegularisation';
  return decidesEmployees ? 'employeeRegularisation' : '';
}

/**
 * Either right is enough.
 */
const decides = (state: RootState, module: string) =>
  hasRight(state, `${module}:APPROVE-REJECT`) || hasRight(state, `${module}:ESCALATE-REJECT`);

export const selectHasSupervisorPermission = (state: RootState) => decides(state, 'TEAM_REGULARISATION');
export const selectHasEmployeePermission = (state: RootState) => decides(state, 'TEAM_SELF_REGULARISATION');

export const selectRegularisationType = (state: RootState): RegularisationTypes => {
  // A setting that is absent counts as off, so an empty configuration leaves no kind to decide.
  const { isEmpRegularisationEnabled = false, isRegularisationEnabled = false } = selectOrgConfig(state);
  return getRegularisationType({
    isEmpRegularisationEnabled,
    isRegularisationEnabled,
    hasSupervisorPermission: selectHasSupervisorPermission(state),
    hasEmployeePermission: selectHasEmployeePermission(state),
  });
};

/** The one kind that a filter lets through: it always says who asks. */
export const typeIn = ({ REQUEST_BY: whoAsks }: FilterObject) => whoAsks![0].id as RegularisationType;

export const selectShownType = ({ logs }: RootState) => typeIn(logs.filterObj);
