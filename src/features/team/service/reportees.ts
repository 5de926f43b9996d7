import { config } from '@/platform/config';
import { warn } from '@/platform/warn';
import { addressOf, load, readList, send, type Outcome } from '@/services/requests';
import type { AppThunk } from '@/store';
import { kindsOf, type Keyed } from './ask';

interface ReporteeCount {
  _id: string;
  count?: number;
}

interface ReporteesBody {
  empIds: readonly string[];
}

export async function fetchReporteeCounts(orgId: string, body: ReporteesBody) {
  const url = addressOf(config.BASE_EMP_URL)`/org/${orgId}/getReporteesReportee/count`;
  const { data } = await send({ method: 'POST', url, body });
  return readList<ReporteeCount>(data, '_id');
}

/** How many people report to each of these employees; an empty list when it can't be told. */
export const getEmployeesReporteeCount = (orgId: string, body: ReporteesBody): Promise<ReporteeCount[]> =>
  fetchReporteeCounts(orgId, body).catch((error: Error) => {
    warn('Reportees could not be counted', error);
    return [];
  });

interface CountsQuestion extends Keyed, ReporteesBody {
  orgId: string;
}

/** The same for the rows of a list. A count belongs to its employee, so the other ones stay. */
export const getEmployeesReporteeCountList = ({
  key = 'reporteeCountList',
  orgId,
  empIds,
}: CountsQuestion): AppThunk<Promise<Outcome<ReporteeCount[]>>> =>
  load({
    key,
    kinds: kindsOf('REPORTEES_COUNT'),
    record: `reporteesCountObj ${empIds.join()}`,
    ask: () => fetchReporteeCounts(orgId, { empIds }),
    toPayload: (counts, { team }) => ({
      ...team.reporteesCountObj,
      ...Object.fromEntries(counts.map(({ _id, count = 0 }) => [_id, count])),
    }),
  });
