/*
 * Builds whole records from a few defaults, most of them keyed by the one argument given. Where a
 * builder takes `more`, it is spread last and shallowly, so a nested value such as `startTime` is
 * replaced whole, not merged.
 */
import type { EmpProfileDetails, Log, Shift, Site, TagRecord } from '../types';

/** For tests: whole records, so that a new field is missed where one is made and nowhere else. */

export const aShift = (name: string, more: Partial<Shift> = {}): Shift => ({
  _id: { $oid: name },
  shiftName: name,
  startTime: { hours: 9, minutes: 0, period: 'AM' },
  endTime: { hours: 6, minutes: 0, period: 'PM' },
  ...more,
});

export const aSite = (siteId: string, more: Partial<Site> = {}): Site => ({
  siteId,
  siteName: siteId,
  address: '',
  latitude: 1,
  longitude: 2,
  radius: 100,
  isValidSite: true,
  enforceRoster: false,
  autoSelectShift: false,
  shifts: [],
  suggestedShift: [],
  suggestedRoles: [],
  ...more,
});

/**
 * The start time doubles as `_id`, so two logs with equal times need their own `_id` in `more`.
 * With no `logoutTime`, the shift still runs.
 */
export const aLog = (loginTime: string, more: Partial<Log> = {}): Log => ({
  _id: loginTime,
  siteId: 'gate',
  siteName: 'Gate',
  loginTime,
  elapsedTime: 0,
  ...more,
});

/**
 * `category` follows `type`: 'role' gives 'functional'.
 */
export const aTag = (uuid: string, type: 'site' | 'role' = 'site'): TagRecord => ({
  uuid,
  name: uuid,
  orgId: 'org',
  category: type === 'site' ? 'geographical' : 'functional',
  type,
});

/**
 * The `empId` here is 'asha', while `personLoaded` defaults to 'emp-asha'; pass one where both
 * must match.
 */
export const aMember = (more: Partial<EmpProfileDetails> = {}): EmpProfileDetails => ({
  empId: 'asha',
  nameInLowerCase: 'asha rao',
  employeeId: '1001',
  contactNumber: '9000000001',
  defaultLocation: {},
  defaultRole: {},
  otherSite: [],
  otherRole: [],
  orgId: 'org',
  orgName: 'Shield',
  origin_org_name: '',
  source_org_name: '',
  terminationDate: '',
  terminationReason: '',
  terminationType: '',
  terminatedOn: '',
  resignationStatus: '',
  ...more,
});
