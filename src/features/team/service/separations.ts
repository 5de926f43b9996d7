/*
 * Gathers who is leaving under a manager from two sources: resignations addressed to the manager,
 * and employees whom the manager has terminated. One thunk counts them by status; the other loads
 * both, gives them role names and files them into three lists. The terminated employees are
 * counted before they are listed, as the count serves as the page size. The two sources fail
 * differently: without resignations the list fails, without terminated employees it is merely
 * shorter.
 */
import { warn } from '@/platform/warn';
import { getTags } from '@/services/employees';
import { load, part, readList, send, type Outcome } from '@/services/requests';
import type { AppThunk, RootState } from '@/store';
import { selectEmployeeId, selectUserId } from '@/store/selectors';
import type { EmployeeRecord, SeparatingEmployee, SeparationCounts } from '@/store/types';
import { employeeQueryBody, employees, kindsOf, type Keyed } from './ask';
import { fetchCount } from './counts';

/**
 * Goes by the employee id, whereas terminations below are found by the user id; the two are not
 * interchangeable.
 */
const resignations = (state: RootState) => employees(state) + part`/resignations/reportsTo/${selectEmployeeId(state)}`;

/**
 * The query has to begin with "?" and hold a parameter, because more is appended with "&".
 */
const terminated = (state: RootState, query: string) => ({
  method: 'POST' as const,
  url: `${employees(state)}/employees${query}&isFendraApp=true`,
  body: { ...employeeQueryBody, termsSieve: { terminatedBy: [selectUserId(state)] } },
});

const countTerminated = (state: RootState) => fetchCount(terminated(state, '?isCount=true'));

/** What each count takes, in the order in which they are asked. */
const countCalls: [keyof SeparationCounts, (state: RootState) => Promise<number>][] = [
  ['PENDING', (state) => fetchCount({ url: `${resignations(state)}?isCount=true&status=PENDING` })],
  ['APPROVED', (state) => fetchCount({ url: `${resignations(state)}?isCount=true&status=APPROVED` })],
  ['TERMINATED', countTerminated],
];

/** How many resignations and terminations the manager has. A count that can't be had stays as it was. */
export const getSeparationRequestCount =
  ({ key = 'teamSeparationRequestCount' }: Keyed = {}): AppThunk<Promise<Outcome<SeparationCounts>>> =>
  (dispatch, getState) =>
    dispatch(
      load({
        key,
        kinds: kindsOf('SEPARATION_REQUEST_COUNT'),
        record: 'totalSeperationRequestCount',
        // Asks one count after the other and catches each failure by itself, so a failing count
        // doesn't stop the next ones.
        async ask(show) {
          // A count that fails leaves no entry here. A zero in its place would overwrite the
          // stored number in toPayload.
          const counts: SeparationCounts = {};
          let failure: unknown;
          for (const [name, count] of countCalls) {
            try {
              counts[name] = await count(getState());
            } catch (error) {
              // If several counts fail, the last error is the one reported.
              failure = error;
            }
          }
          if (!failure) return counts;
          // What did arrive has to be shown before the throw, which ends the load as failed. If
          // PENDING gives 3, APPROVED fails and TERMINATED gives 4, then 3 and 4 are stored and
          // the error is still reported.
          show(counts);
          throw failure;
        },
        // Merges over the stored counts: a stored APPROVED of 2 survives when the new counts lack
        // it.
        toPayload: (counts: SeparationCounts, { team }) => ({ ...team.totalSeperationRequestCount, ...counts }),
      }),
    );

/**
 * Takes a known count to save a request. Only null or undefined makes it count first; a known 0 is
 * believed and ends with an empty list.
 */
async function fetchTerminated(state: RootState, known?: number): Promise<EmployeeRecord[]> {
  const count = known ?? (await countTerminated(state));
  if (count === 0) return [];
  // One page as large as the count holds them all: a count of 7 asks for pageSize=7, so there is
  // no loop over pages.
  const call = terminated(state, part`?pageNumber=1&pageSize=${count}&allDetails=true`);
  return readList<EmployeeRecord>((await send({ ...call, hasClient: true })).data, 'uuid');
}

/** Without them the resignations still show. */
const findTerminated = (state: RootState, known?: number) =>
  fetchTerminated(state, known).catch((error: Error) => {
    warn('Terminated employees could not be listed', error);
    return [];
  });

/** Resignations carry their role's id, and terminated employees its name. */
async function nameRoles(resigned: EmployeeRecord[], left: EmployeeRecord[]): Promise<SeparatingEmployee[]> {
  // Only missing ids are dropped. The same role in two rows is passed on twice.
  const roleIds = resigned.map(({ defaultRole }) => defaultRole).filter(Boolean);
  // Without role ids there is nothing to look up, so the request is spared. A role that isn't
  // among the tags gets an empty name below.
  const tags = roleIds.length > 0 ? await getTags(roleIds) : {};
  return [
    ...resigned.map((row) => ({
      ...row,
      resignationStatus: row.resignationStatus ?? '',
      defaultRoleName: tags[row.defaultRole]?.name ?? '',
    })),
    ...left.map((row) => ({ ...row, resignationStatus: 'TERMINATED', defaultRoleName: row.defaultRole ?? '' })),
  ];
}

/**
 * A form that is missing and one without fields are both blank; one field is enough to count as
 * filled in.
 */
const isBlank = (form?: object) => Object.keys(form ?? {}).length === 0;

/**
 * Each kind of leaving keeps its form in a different place, and the status tells which to read.
 * nameRoles must therefore have set TERMINATED before this runs.
 */
const awaitsClearance = ({ resignationStatus, resignationMetaData, terminationMetaData }: SeparatingEmployee) =>
  isBlank(
    resignationStatus === 'TERMINATED'
      ? terminationMetaData?.terminationClearanceFormData
      : resignationMetaData?.clearanceFormData,
  );

/** The three lists of a manager. Of those who leave, whoever's clearance form is due comes first. */
function fileSeparations(rows: SeparatingEmployee[]) {
  // Filtering keeps the order of the rows. A status that isn't asked for below, such as REJECTED,
  // ends up in none of the lists.
  const withStatus = (...statuses: string[]) => rows.filter(({ resignationStatus }) => statuses.includes(resignationStatus));
  // Splitting by clearance leaves the order within each half alone: resignations stay ahead of
  // terminated employees, as nameRoles put them.
  const leaving = withStatus('APPROVED', 'TERMINATED');
  return {
    pendingRequest: withStatus('PENDING'),
    approvedRequest: [...leaving.filter(awaitsClearance), ...leaving.filter((row) => !awaitsClearance(row))],
    withdrawnRequest: withStatus('WITHDRAWN'),
  };
}

interface SeparationsQuestion extends Keyed {
  /** Loaded first when it's missing. */
  terminatedCount?: number;
}

/**
 * Loads the resignations first and the terminated employees after them. A caller who already has
 * the count can pass it and save a request.
 */
export const getSeparationRequestList =
  ({ key = 'teamSeparationRequestList', terminatedCount }: SeparationsQuestion = {}): AppThunk<
    Promise<Outcome<SeparatingEmployee[]>>
  > =>
  (dispatch, getState) =>
    dispatch(
      load({
        key,
        kinds: kindsOf('SEPARATION_REQUEST_LIST'),
        record: 'separationRequests',
        // An error from the resignations or from the role names fails the whole load, while
        // findTerminated turns its own into an empty list.
        async ask() {
          const { data } = await send({ url: resignations(getState()), hasClient: true });
          const resigned = readList<EmployeeRecord>(data, 'uuid');
          return nameRoles(resigned, await findTerminated(getState(), terminatedCount));
        },
        toPayload: fileSeparations,
      }),
    );
