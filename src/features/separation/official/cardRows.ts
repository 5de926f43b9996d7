/*
 * Builds the heading and description rows of the profile cards for company, supervisor, sites and
 * roles. Each builder joins the short lists that row returns, so a value that is missing simply
 * adds nothing. For sites and roles, sortTags first splits the employee's tags into a default and
 * the others, and its result feeds both SITE_DATA and ROLE_DATA. Apart from the current time,
 * which the work experience depends on, the rows follow from the arguments alone.
 */
import { formatPlain } from '@/languages';
import { readDate } from '@/services/dates';
import type { Tags } from '@/services/employees';
import type { EmployeeRecord, TagRecord, UserData } from '@/store/types';
import { getFormattedFilter } from '@/features/team';
import { dateText } from '../rules';

export interface CardRow {
  /** Fixed for each kind of row. */
  index: number;
  heading: string;
  description: string | readonly string[];
}

/**
 * Milliseconds in a day, to turn a difference of timestamps into days.
 */
const dayLength = 24 * 3600_000;
/** In days. */
const parts = [
  ['year', 365],
  ['month', 30],
  ['day', 1],
] as const;

/** The time since a date, such as "1 year 2 months 3 days". */
export function calculateExperience(date?: string): string {
  // A missing date counts as now and a future one is clamped to zero, so both end as "0 days". The
  // number is lowered in the loop below, which works only because parts runs from the longest unit
  // to the shortest. For 430 days: 1 year leaves 65, 2 months leave 5, giving "1 year 2 months 5
  // days".
  let days = Math.floor(Math.max(0, Date.now() - (readDate(date)?.valueOf() ?? Date.now())) / dayLength);
  const said = parts.map(([unit, length]) => {
    const count = Math.floor(days / length);
    days -= count * length;
    return count > 0 && `${count} ${unit}${count > 1 ? 's' : ''}`;
  });
  return said.filter(Boolean).join(' ') || '0 days';
}

/**
 * Gives a list of one row or none, so that callers can spread it. Undefined, an empty text and an
 * empty list all drop the row, while the others keep their index.
 */
const row = (index: number, heading: string, description: CardRow['description'] | undefined): CardRow[] =>
  description?.length ? [{ index, heading, description }] : [];

type Company = Pick<Partial<EmployeeRecord>, 'orgName' | 'joiningDate' | 'contractEndDate'>;

export function COMPANY_CARD({ orgName, joiningDate, contractEndDate }: Company): CardRow[] {
  const joined = readDate(joiningDate);
  return [
    ...row(1, 'Company', orgName),
    ...row(2, 'Date of Joining', dateText(joined)),
    ...row(3, 'Work Experience', joined && [`${formatPlain(joined, 'YYYY MMM')} - Present(${calculateExperience(joiningDate)})`]),
    ...row(4, 'Contract End Date', dateText(contractEndDate)),
  ];
}

export function MANAGER_DATA({ firstName = '', lastName = '', contacts = [] }: Partial<EmployeeRecord>): CardRow[] {
  // Of several contacts of the same type, the last in the list wins.
  const last = (wanted: string) => contacts.filter(({ type }) => type === wanted).at(-1)?.contact;
  const mobile = last('MOBILE');
  return [
    { index: 1, heading: 'Supervisor', description: `${firstName} ${lastName}` },
    ...(mobile ? row(2, 'Supervisor mobile no', mobile) : row(2, 'Supervisor email', last('EMAIL'))),
  ];
}

interface RolesAndSites {
  defaultRole?: TagRecord;
  otherRoles: TagRecord[];
  defaultSite?: TagRecord;
  otherSites: TagRecord[];
}

export function sortTags(tags: Tags, { defaultRole = '', defaultLocation = '' }: Partial<UserData>): RolesAndSites {
  // The default is left out by its uuid, so that it doesn't show a second time among the others.
  const others = (category: string, defaultId: string) =>
    getFormattedFilter(Object.values(tags)).filter((tag) => tag.category === category && tag.uuid !== defaultId);
  return {
    defaultRole: getFormattedFilter([tags[defaultRole]])[0],
    otherRoles: others('functional', defaultRole),
    defaultSite: getFormattedFilter([tags[defaultLocation]])[0],
    otherSites: others('geographical', defaultLocation),
  };
}

const namesOf = (tags: readonly TagRecord[]) => tags.map(({ name }) => name);

export const SITE_DATA = ({ defaultSite, otherSites }: RolesAndSites): CardRow[] => [
  ...row(1, 'Default site', defaultSite?.name),
  ...row(2, 'Other sites', namesOf(otherSites)),
];

export const ROLE_DATA = ({ defaultRole, otherRoles }: RolesAndSites): CardRow[] => [
  ...row(1, 'Default roles', defaultRole?.name),
  ...row(2, 'Other roles', namesOf(otherRoles)),
];
