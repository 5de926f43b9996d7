/*
 * Expands a short table of people into full employee records for the demo organisation. A person's
 * key runs through everything: toEmployee makes the ids from it, and seedEmployees uses it again
 * to lay the matching exceptions over the common defaults. Dates are offsets from the day passed
 * in, so a resignation that is three days old stays so whenever the data is made. moreMembers
 * sends generated people through toEmployee as well, but past the table and the exceptions.
 */
import { addDays, type Day } from './days';
import { client, orgId, orgName } from './ids';
import type { Employee } from './types';

interface Person {
  name: string;
  /**
   * One letter, then digits. The digits also end up in the phone number, the house number and the
   * bank account, so they should differ from person to person.
   */
  number: string;
  /**
   * Becomes defaultRole with "role-" in front, the form in which the roles of the sites and the
   * permissions by role are keyed.
   */
  role: 'manager' | 'supervisor' | 'guard' | 'cleaner';
  /**
   * A full site id, used as default location and as a tag. It has to exist among the sites,
   * because siteOf throws for an unknown one.
   */
  site: string;
  /**
   * The uuid of the superior, so "emp-ravi" and not the key "ravi"; empty for whoever stands at
   * the top.
   */
  reportsTo: string;
  /** What to sign in as this person for; shown on the sign-in page. */
  purpose: string;
  /**
   * Left out for women: toEmployee then fills in FEMALE.
   */
  gender?: 'MALE';
}

/**
 * The const assertion keeps the role as the literal 'guard'; widened to string it would no longer
 * fit Person.
 */
const member = (name: string, number: string, reportsTo: string, site = 'site-south', purpose = 'Team member') =>
  ({ name: `Member ${name}`, number, role: 'guard', site, reportsTo, purpose }) as const;

/** Everybody of the demo organisation, keyed by the last part of every id. */
export const people: Record<string, Person> = {
  asha: { name: 'Asha Rao', number: 'E101', role: 'guard', site: 'site-north', reportsTo: 'emp-ravi', purpose: 'Day shift; the fullest record' },
  ravi: { name: 'Ravi Menon', number: 'E010', role: 'supervisor', site: 'site-annexe', reportsTo: 'emp-meera', purpose: 'A team, approvals and a running shift', gender: 'MALE' },
  meera: { name: 'Meera Nair', number: 'E001', role: 'manager', site: 'site-office', reportsTo: '', purpose: 'Sees the whole organisation' },
  imran: { name: 'Imran Sheikh', number: 'E102', role: 'guard', site: 'site-north', reportsTo: 'emp-ravi', purpose: 'Night shift; home as a web page', gender: 'MALE' },
  neha: { name: 'Neha Das', number: 'E103', role: 'cleaner', site: 'site-south', reportsTo: 'emp-ravi', purpose: 'New: no face, no language chosen' },
  tara: { name: 'Tara Iyer', number: 'E020', role: 'supervisor', site: 'site-south', reportsTo: 'emp-ravi', purpose: 'Has a small team of her own' },
  joseph: { name: 'Joseph Pinto', number: 'E104', role: 'guard', site: 'site-south', reportsTo: 'emp-ravi', purpose: 'Resignation waits for an answer', gender: 'MALE' },
  priya: { name: 'Priya Shah', number: 'E105', role: 'cleaner', site: 'site-annexe', reportsTo: 'emp-ravi', purpose: 'Resignation accepted; a running shift' },
  karan: { name: 'Karan Gill', number: 'E106', role: 'guard', site: 'site-north', reportsTo: 'emp-ravi', purpose: 'Took his resignation back', gender: 'MALE' },
  lata: { name: 'Lata Bose', number: 'E107', role: 'guard', site: 'site-south', reportsTo: 'emp-ravi', purpose: 'Has left; clearance due' },
  sam: { name: 'Sam Lobo', number: 'E108', role: 'guard', site: 'site-office', reportsTo: 'emp-meera', purpose: 'Works for no client', gender: 'MALE' },
  m1: member('One', 'E201', 'emp-tara'),
  m2: member('Two', 'E202', 'emp-tara'),
  m3: member('Three', 'E203', 'emp-ravi', 'site-south', 'Resignation was refused'),
  m4: member('Four', 'E204', 'emp-ravi', 'site-north', 'Weekly off today'),
  m5: member('Five', 'E205', 'emp-ravi', 'site-north', 'On leave today'),
  m6: member('Six', 'E206', 'emp-ravi'),
  m7: member('Seven', 'E207', 'emp-ravi', 'site-south', 'No face registered'),
  m8: member('Eight', 'E208', 'emp-ravi', 'site-south', 'No face registered'),
};

/**
 * These are keys of people, not uuids; the uuid has "emp-" in front.
 */
export const withoutFace = ['neha', 'm7', 'm8'];

/** Records that differ from everybody else's; days are counted from today. */
const exceptions = (today: Day): Record<string, Partial<Employee>> => {
  // Negative offsets lie in the past: day(-3) is three days before today, day(20) is twenty days
  // ahead.
  const day = (offset: number) => addDays(today, offset);
  // Holds just the fields that differ. The keys must match those of people, or an entry is
  // silently left unused.
  return {
    asha: { prmId: 'P-2101' },
    neha: { joiningDate: day(-10) },
    sam: { deployedTo: [] },
    joseph: {
      resignationStatus: 'PENDING',
      resignationInitiatedOn: day(-3),
      requestedLastWorkingDate: day(20),
      resignationReason: 'Relocation',
      resignationHistory: [{ resignationStatus: 'PENDING', resignationUpdatedOn: day(-3) }],
    },
    priya: {
      resignationStatus: 'APPROVED',
      resignationInitiatedOn: day(-20),
      requestedLastWorkingDate: day(5),
      approvedLastWorkingDate: day(7),
      resignationReason: 'Other work',
      resignationHistory: [
        { resignationStatus: 'PENDING', resignationUpdatedOn: day(-20) },
        { resignationStatus: 'APPROVED', resignationUpdatedOn: day(-18) },
      ],
    },
    karan: {
      resignationStatus: 'WITHDRAWN',
      resignationInitiatedOn: day(-18),
      requestedLastWorkingDate: day(12),
      resignationReason: 'Health',
      resignationWithdrawnBy: 'emp-karan',
      resignationHistory: [
        { resignationStatus: 'PENDING', resignationUpdatedOn: day(-18) },
        { resignationStatus: 'WITHDRAWN', resignationUpdatedOn: day(-15) },
      ],
    },
    m3: {
      resignationStatus: '',
      resignationHistory: [{ resignationStatus: 'REJECTED', resignationUpdatedOn: day(-30) }],
    },
    lata: {
      terminationDate: day(-10),
      terminatedOn: day(-10),
      terminatedBy: 'user-ravi',
      terminationReason: 'Did not come to work',
      terminationType: 'ABSCONDED',
    },
  };
};

function toEmployee(key: string, person: Person, today: Day): Employee {
  // The reportsTo of others refers to this form, so changing the prefix here would cut the teams
  // from their superiors.
  const uuid = `emp-${key}`;
  // Takes the first two words: "Asha Rao" gives Asha and Rao. A third word would be dropped, and a
  // single one would leave lastName undefined.
  const [firstName, lastName] = person.name.split(' ');
  // Stays a string to keep leading zeros: E001 gives "001" and the phone number 6000000001, while
  // the address turns it into the number 1.
  const digits = person.number.slice(1);
  // Defaults for everybody, which exceptions may replace. The Set keeps tags unique: Ravi, whose
  // own site is the annexe, would otherwise carry site-annexe twice.
  return {
    uuid,
    _id: `record-${key}`,
    userId: `user-${key}`,
    empId: uuid,
    orgId,
    orgName,
    employeeId: person.number,
    firstName,
    lastName,
    nameInLowerCase: person.name.toLowerCase(),
    gender: person.gender ?? 'FEMALE',
    profilePicUrl: `profiles/${uuid}.jpg`,
    deployedTo: [client],
    reportsTo: person.reportsTo,
    isSuspended: false,
    joiningDate: addDays(today, -400),
    contractEndDate: addDays(today, 330),
    defaultLocation: person.site,
    defaultRole: `role-${person.role}`,
    tags: [...new Set([person.site, `role-${person.role}`, 'site-annexe'])],
    contacts: [
      { uuid, type: 'MOBILE', contact: `6000000${digits}`, isPrimary: true },
      { uuid, type: 'EMAIL', contact: `${key}@demo.invalid`, isPrimary: true },
    ],
    addresses: [
      { uuid, addressLine1: `${Number(digits)} Lake Road`, city: 'Bengaluru', state: 'Karnataka', country: 'India', pincode: '560001', addressType: 'CURRENT_ADDRESS' },
    ],
    bankDetails: [
      { holderName: person.name, accountNumber: `000000${digits}`, branchName: 'Lake Road', bankName: 'Demo Bank', ifscCode: 'DEMO0000001' },
    ],
  };
}

/** Guards of Ravi's without a history, for a team that fills many pages. */
export const moreMembers = (count: number, today: Day): Employee[] =>
  Array.from({ length: count }, (_, index) => {
    // Index 0 gives Member X1 with number E1001, well beyond the numbers in the table, so the two
    // don't collide.
    const person = { ...member(`X${index + 1}`, `E${1001 + index}`, 'emp-ravi'), purpose: '' };
    // The key x1 leads to emp-x1, distinct from emp-m1 and the other ids made from people.
    return toEmployee(`x${index + 1}`, person, today);
  });

/**
 * The exceptions are spread last so that they win: Neha's joining date moves from 400 to 10 days
 * ago, and Sam's list of clients becomes empty. For a key without an entry the spread of undefined
 * adds nothing.
 */
export const seedEmployees = (today: Day): Employee[] =>
  Object.entries(people).map(([key, person]) => ({
    ...toEmployee(key, person, today),
    ...exceptions(today)[key],
  }));
