/*
 * Builds the profile of one employee from several sources, read one after another: the record, its
 * tags, the face and, on request, the number of reportees. Without a record the load fails;
 * unreadable tags are marked and an unreadable count is replaced, so the rest can still be shown.
 * The same loading path serves the first view and the reading again after a change.
 */
import { fetchEmployee, fetchTags } from '@/services/employees';
import { listIn, type Outcome } from '@/services/requests';
import { getEmployeeFaceInfo } from '@/services/user';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgId } from '@/store/selectors';
import type { EmployeeRecord, EmpProfileDetails } from '@/store/types';
import { getEmpFormattedDetails } from '../formatters/employees';
import { ask, kindsOf, questionText, type Keyed } from './ask';
import { fetchReporteeCounts } from './reportees';

interface Details {
  formattedData: EmpProfileDetails;
}

/** The tags of the record; nothing when they can't be read. A save based on an empty list would remove them. */
async function findTags(employee: EmployeeRecord) {
  const tags = listIn(employee.tags);
  // {} means that the employee has no tags, undefined that they couldn't be read; `fetchDetails`
  // sets `areTagsUnknown` for the second case alone.
  return tags.length > 0 ? fetchTags(tags).catch(() => undefined) : {};
}

async function countReportees(state: RootState, empId: string): Promise<number | undefined> {
  try {
    return (await fetchReporteeCounts(selectOrgId(state) ?? '', { empIds: [empId] }))[0]?.count ?? 0;
  } catch {
    // Falls back on the count kept from before, which can itself be undefined.
    return state.team.reporteesCountObj[empId];
  }
}

async function fetchDetails(state: RootState, empId: string, isReporteesCount: boolean): Promise<Details> {
  const orgId = selectOrgId(state) ?? '';
  const record = await fetchEmployee(orgId, empId);
  if (!record.uuid) throw new Error('The record is empty');
  const tags = await findTags(record);
  const face = await getEmployeeFaceInfo(orgId, record.uuid);
  const formattedData = getEmpFormattedDetails(record, face, tags ?? {});
  if (!tags) formattedData.areTagsUnknown = true;
  if (isReporteesCount) formattedData.reporteesCount = await countReportees(state, empId);
  return { formattedData };
}

export interface DetailsQuestion extends Keyed {
  empId: string;
  isReporteesCount?: boolean;
}

/** Everything about one employee, as the profile shows it. */
export const getEmployeeDetails =
  ({ key = 'teamEmpDetail', empId, isReporteesCount = false }: DetailsQuestion): AppThunk<Promise<Outcome<Details>>> =>
  (dispatch, getState) =>
    dispatch(
      ask({
        key,
        kinds: kindsOf('EMP_DETAILS'),
        record: 'empProfileDetails',
        question: { empId },
        // The count flag is not part of the question, so the details are found by empId whether or
        // not they hold a count.
        ask: () => fetchDetails(getState(), empId, isReporteesCount),
      }),
    );

/** Reads the details again after a change, unless another employee's have been asked for meanwhile. */
export const reloadDetails =
  (of: Omit<DetailsQuestion, 'key'>, known?: Partial<EmpProfileDetails>): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { questions, empProfileDetails } = getState().team;
    if (empProfileDetails?.empId === of.empId) {
      // `known` comes last, so it overrides the fields on show at once, before the service is
      // asked again.
      const payload = { formattedData: { ...empProfileDetails, ...known } };
      dispatch({ type: actionTypes.EMP_DETAILS_DATA, payload });
    }
    const open = questions.empProfileDetails?.question;
    // After a change of A while B's details are asked for, the texts [["empId","B"]] and
    // [["empId","A"]] differ and nothing is read. A missing or empty question lets the reading go
    // ahead.
    if (!open || open === questionText({ empId: of.empId })) await dispatch(getEmployeeDetails(of));
  };
