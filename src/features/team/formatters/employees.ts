import type { Tags } from '@/services/employees';
import type { EmployeeRecord, EmpProfileDetails, FaceRegistration, Tag, TagRecord, TeamEmployeeRow } from '@/store/types';
import type { ListedEmployee } from '../types';

const primaryMobile = (contacts: ListedEmployee['contacts']) =>
  contacts?.find((entry) => entry?.type === 'MOBILE' && entry.isPrimary)?.contact ?? '';

/** The fields in which a service keeps a row's role name and employee id. */
export interface RequiredKeys {
  defaultRoleName: 'defaultRole' | 'defaultRoleName';
  empId: 'uuid' | 'empId';
}

interface ListToFormat {
  empList?: readonly (ListedEmployee | null)[];
  requiredKeys: RequiredKeys;
  /** Employee id → path of the face: "" where none is registered, missing where nobody could tell. */
  empFaceObj?: Record<string, string | undefined>;
  isFacePending?: boolean;
}

export const getEmpFormattedData = ({
  empList = [],
  requiredKeys,
  empFaceObj = {},
  isFacePending = false,
}: ListToFormat): TeamEmployeeRow[] =>
  empList.map((entry) => {
    const employee = entry ?? {};
    const empId = employee[requiredKeys.empId] ?? '';
    return {
      empId,
      nameInLowerCase: employee.nameInLowerCase ?? '',
      roleName: employee[requiredKeys.defaultRoleName] ?? '',
      employeeId: employee.employeeId,
      contactNumber: primaryMobile(employee.contacts),
      empFace: isFacePending ? '' : empFaceObj[empId],
      reportsTo: employee.reportsTo,
      isSuspended: employee.isSuspended ?? false,
      suspendedFrom: employee.suspendedFrom ?? '',
      suspendedUntil: employee.suspendedUntil ?? '',
    };
  });

const toTagRecord = ({ category, name = '', type = '', uuid = '', orgId = '' }: Partial<Tag>): TagRecord => ({
  category: category ?? '',
  name,
  type,
  uuid,
  orgId,
});

/** Tags of a service with every field. What is no record is left out. */
export const getFormattedFilter = (tags?: readonly (Partial<Tag> | null | undefined)[] | null): TagRecord[] =>
  (tags ?? []).filter((tag) => typeof tag === 'object' && tag !== null).map(toTagRecord);

export function getEmpFormattedDetails(
  employee: Partial<EmployeeRecord>,
  face: FaceRegistration | undefined,
  tags: Tags,
): EmpProfileDetails {
  const { defaultLocation = '', defaultRole = '' } = employee;
  const all = getFormattedFilter(Object.values(tags));
  const others = (category: Tag['category'], defaultId: string) =>
    all.filter((tag) => tag.category === category && tag.uuid !== defaultId);
  const [defaultSite = {}, defaultRoleTag = {}] = [defaultLocation, defaultRole].map(
    (id) => getFormattedFilter([tags[id]])[0],
  );
  return {
    empId: employee.uuid ?? '',
    nameInLowerCase: employee.nameInLowerCase ?? '',
    employeeId: employee.employeeId ?? '',
    contactNumber: primaryMobile(employee.contacts),
    empFace: face && (face.faceUrl ?? ''),
    defaultLocation: defaultSite,
    defaultRole: defaultRoleTag,
    otherSite: others('geographical', defaultLocation),
    otherRole: others('functional', defaultRole),
    orgId: employee.orgId ?? '',
    orgName: employee.orgName ?? '',
    origin_org_name: employee.origin_org_name ?? '',
    source_org_name: employee.source_org_name ?? '',
    terminationDate: employee.terminationDate ?? '',
    terminationReason: employee.terminationReason ?? '',
    terminationType: employee.terminationType ?? '',
    terminatedOn: employee.terminatedOn ?? '',
    resignationStatus: employee.resignationStatus ?? '',
  };
}
