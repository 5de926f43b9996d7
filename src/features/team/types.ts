import type { Contact, EmployeeRecord, TagRecord, TeamShift, TeamSite } from '@/store/types';

/** A record of the employee service's lists, or of the attendance service's. */
export interface ListedEmployee extends Partial<Omit<EmployeeRecord, 'contacts'>> {
  contacts?: Partial<Contact>[];
  /** The role's name; the employee service has it in `defaultRole`. */
  defaultRoleName?: string;
}

/** What a list of members is filtered by. */
export interface TeamFilterSelection {
  site: TagRecord[];
  role: TagRecord[];
}

/** Ids of the sites and roles to which a list is narrowed. */
export interface FilterTags {
  site?: readonly string[];
  role?: readonly string[];
}

/** What the page of figures is opened with: a site, or a shift with the name of its site. */
export interface SiteOrShift extends TeamSite, Partial<TeamShift> {
  siteId: string;
}
