import { readList, send, type Call } from '@/services/requests';
import { getEmployeeFaceInfo } from '@/services/user';
import type { TeamEmployeeRow } from '@/store/types';
import { getEmpFormattedData, type RequiredKeys } from '../formatters/employees';
import type { ListedEmployee } from '../types';

export const employeeKeys: RequiredKeys = { defaultRoleName: 'defaultRole', empId: 'uuid' };
export const attendanceKeys: RequiredKeys = { defaultRoleName: 'defaultRoleName', empId: 'empId' };

/** Employee id → path of the face: "" where none is registered, missing where nobody could tell. */
async function findFaces(employees: ListedEmployee[], idKey: RequiredKeys['empId']) {
  const faces = await Promise.all(
    employees.map(async (employee) => {
      const empId = employee[idKey] ?? '';
      const face = await getEmployeeFaceInfo(employee.orgId ?? '', empId);
      return [empId, face && (face.faceUrl ?? '')] as const;
    }),
  );
  return Object.fromEntries(faces);
}

interface RowsCall extends Call {
  requiredKeys: RequiredKeys;
  isFacePending?: boolean;
}

/** A page of employees with their faces. */
export async function fetchRows({ requiredKeys, isFacePending, ...call }: RowsCall): Promise<TeamEmployeeRow[]> {
  const { data } = await send({ ...call, hasClient: true });
  const empList = readList<ListedEmployee>(data, requiredKeys.empId);
  const empFaceObj = isFacePending ? {} : await findFaces(empList, requiredKeys.empId);
  return getEmpFormattedData({ empList, requiredKeys, empFaceObj, isFacePending });
}

/** What the slice gets of a page: a first page replaces the list, a further one is added. */
export const joinPage = (rows: TeamEmployeeRow[], stored: TeamEmployeeRow[], pageNumber: number, isLoadMore: boolean) => ({
  formattedData: isLoadMore ? [...stored, ...rows] : rows,
  pageNumber,
});
