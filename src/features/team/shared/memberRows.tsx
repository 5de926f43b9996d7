import type { TeamEmployeeRow } from '@/store/types';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { size } from '@/ui/theme';

const pageSize = 10;

export const memberId = ({ empId }: TeamEmployeeRow) => empId;

/**
 * Whether a list has further pages. The count alone can't tell: it's loaded apart from the list, and somebody can leave
 * the team in between. So an empty page ends the list too.
 */
export const hasFurtherPage = (total: number, rows: readonly TeamEmployeeRow[], lastPage: number) =>
  total > rows.length && rows.length > (lastPage - 1) * pageSize;

/** Stands in for a list of members that is on its way. */
export const MemberLoader = ({ rows }: { rows: number }) => (
  <LoaderCard loaderType="EMPLOYEE" loaderArray={Array.from({ length: rows })} containerStyle={{ paddingHorizontal: size[16] }} />
);
