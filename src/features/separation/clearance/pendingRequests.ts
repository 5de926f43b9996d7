/*
 * Counts how many requests that wait for the manager belong to one employee. The services list
 * requests of the whole team in pages, so countOf walks through the pages and filters the rows by
 * empId. countLeaves and countCorrections differ in how they ask for a page and in its length.
 */
import type { LeaveApprovalRecord } from '@/features/leaves';
import { approvalLogsApi, selectRegularisationType } from '@/features/logs';
import { config } from '@/platform/config';
import { addressOf, readList, send } from '@/services/requests';
import type { RootState } from '@/store';
import { selectOrgId } from '@/store/selectors';
import type { ApprovalLogItem } from '@/store/types';

/**
 * A bound on the loop. A short page must turn up within it, so at most 9,999 leaves can be counted
 * with pages of 100, and 999 corrections of one kind with pages of 10.
 */
const mostPages = 100;

/** How many of the requests that wait for the manager are one employee's, over all pages. */
async function countOf(empId: string, pageSize: number, askPage: (page: number) => Promise<unknown>) {
  let count = 0;
  for (let page = 1; page <= mostPages; page += 1) {
    const rows = await askPage(page);
    count += readList<LeaveApprovalRecord | ApprovalLogItem>(rows).filter((row) => row.empId === empId).length;
    // The length before the filter decides, since a full page may hold no row of this employee.
    // With pages of 100, lengths of 100 and 40 end the loop after page 2; exactly 100 rows need a
    // second, empty page to end it.
    if ((rows as unknown[]).length < pageSize) return count;
  }
  // Throwing keeps a partial count from passing as the whole. The form then treats the count as
  // missing.
  throw new Error('The requests have no last page');
}

const tavrel = addressOf(config.BASE_TAVREL_URL);

export function countLeaves(state: RootState, empId: string): Promise<number> {
  const pageSize = 100;
  const body = { status: 'PENDING', startDate: '', endDate: '', siteIds: [], roleIds: [] };
  return countOf(empId, pageSize, async (page) => {
    const url = tavrel`/org/${selectOrgId(state)}/leave/approvals?isMobile=true&pageSize=${pageSize}&pageNumber=${page}`;
    return (await send({ method: 'POST', url, body, hasClient: true })).data;
  });
}

const everyCorrection = {
  isMobile: true,
  key: '',
  locations: [],
  functions: [],
  siteNames: [],
  vendor: {},
  subVendor: [],
  deployedTo: '',
  deployedFrom: 'both',
};

/** The same for corrections of logs, over the kinds that the manager may decide. */
export async function countCorrections(state: RootState, empId: string): Promise<number> {
  // Wrapping and flattening accepts one kind as well as a list of them, and the filter drops empty
  // entries. With no kind left nothing is asked and the sum is 0.
  const counts = [selectRegularisationType(state)].flat().filter(Boolean).map((regularisationType) =>
    countOf(empId, 10, async (page) => {
      const url = tavrel`/org/${selectOrgId(state)}/logs/get-approvals?pageNumber=${page}`;
      // This empId is the signed-in manager's. The leaver's goes to countOf, which picks the rows.
      const payload = { ...everyCorrection, empId: state.user.userData.empId, regularisationType };
      const { logs } = await approvalLogsApi({ url, payload });
      // The logs come as an object of lists. They are joined into one list because countOf
      // compares the total number of rows with the page length.
      return Object.values(logs ?? {}).flatMap((rows) => (Array.isArray(rows) ? rows : []));
    }),
  );
  // One failed kind rejects the whole count, so no sum is given that lacks a kind.
  return (await Promise.all(counts)).reduce((sum, count) => sum + count, 0);
}
