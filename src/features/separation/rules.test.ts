/*
 * Checks the separation rules together with the contact patterns, the clearance answers, the
 * official section and its cards. Dates are built relative to the present moment, so the
 * expectations hold on whatever day the tests run. Most cases sit right at a limit, such as today,
 * the last day of a window or the end of a cooling period, where a changed comparison would show
 * first.
 */
import { dayjs, toDay } from '@/services/dates';
import type { ReceivedRecord } from '@/services/employees';
import type { EmployeeRecord } from '@/store/types';
import { canFile, toForm } from './clearance/answers';
import { calculateExperience, COMPANY_CARD, MANAGER_DATA } from './official/cardRows';
import { sectionLook, viewOnlyTargets } from './official/sectionLook';
import { patterns } from './request/contactFields';
import {
  canRevoke,
  fillResignationForm,
  lastAcceptableDay,
  lastRefusal,
  mayApply,
  stillOpen,
  withExitContacts,
  withoutExitContacts,
} from './rules';
import type { Leaver, ResignationConfig } from './types';

/**
 * A negative number of days gives a time ahead: ago(-7) is a week from now. The hours push a time
 * further back, past a whole number of days.
 */
const ago = (days: number, hours = 0) => dayjs().subtract(days, 'day').subtract(hours, 'hour');
/**
 * Counts the other way round from ago: day(5) is five days ahead and day(-10) ten days back.
 */
const day = (offset: number) => toDay(ago(-offset));

describe('the request', () => {
  // The first two values carry a time of day, which would differ by milliseconds from the expected
  // one, so they are cut down to days before comparing.
  const days = (record: Leaver, rules: ResignationConfig = {}) => {
    const { requestDate, lastDatePolicy, requestLastDate } = fillResignationForm(record, rules);
    return [toDay(requestDate), toDay(lastDatePolicy), requestLastDate];
  };
  // Both numbers are offsets from today, as in day: asked('PENDING', -40, -20) was sent 40 days
  // ago and asks for a day 20 days ago.
  const asked = (status: string, from: number, to: number): Leaver => ({
    resignationStatus: status,
    resignationInitiatedOn: { $date: ago(-from).toISOString() },
    requestedLastWorkingDate: day(to),
  });

  // With the usual 30 days, a request from day -10 has a window up to day 20, so a wish for day 5
  // is kept and one for day -1 is dropped. One from day -40 ended on day -10: if refused, it
  // starts afresh from today, but if pending, it keeps its old days.
  it.each([
    ['a first one', {}, {}, [day(0), day(30), '']],
    ['rules without a notice period', {}, { noticePeriodConfigs: [] }, [day(0), day(30), '']],
    ['a shorter notice period', {}, { noticePeriodConfigs: [{ noticePeriod: 7 }] }, [day(0), day(7), '']],
    ['one that waits', asked('PENDING', -40, -20), {}, [day(-40), day(-10), day(-20)]],
    ['one taken back, its window open', asked('WITHDRAWN', -10, 5), {}, [day(-10), day(20), day(5)]],
    ['one taken back, its day over', asked('WITHDRAWN', -10, -1), {}, [day(-10), day(20), '']],
    ['one refused, its window over', asked('REJECTED', -40, -15), {}, [day(0), day(30), '']],
  ])('starts right for %s', (_, record, rules, expected) => expect(days(record, rules)).toEqual(expected));

  it('keeps its days for the manager once it is over', () => {
    // The last argument overrules mayApply, which would treat a withdrawn request as the start of
    // a new one and move its days to today.
    const { requestDate, lastDatePolicy, requestLastDate } = fillResignationForm(asked('WITHDRAWN', -40, -15), {}, false);
    expect([toDay(requestDate), toDay(lastDatePolicy), requestLastDate]).toEqual([day(-40), day(-10), day(-15)]);
  });

  it('stands a record whose lists are missing or hold gaps', () => {
    // The types don't allow these values, hence the cast. They must end as empty texts and not
    // throw.
    const odd = { contacts: null, addresses: [null] } as unknown as Leaver;
    expect(fillResignationForm(odd, {})).toMatchObject({ phone: '', emailID: '', address: '' });
  });

  it('lets go of a chosen day that has run out', () => {
    // Tries the days on both sides of each limit. With a window that ends in seven days, today and
    // day 7 stay, while yesterday and day 8 become ''.
    const within = (last: number) => [day(-1), day(0), day(7), day(8)].map((chosen) => stillOpen(chosen, ago(-last)));
    expect(within(7)).toEqual(['', day(0), day(7), '']);
    expect(stillOpen('', ago(-7))).toBe('');
  });

  it('can be accepted after its notice period, for today alone', () => {
    // A notice period that ended five days ago gives today; one that ends today or later gives its
    // own last day.
    expect([10, 0, -5].map((last) => toDay(lastAcceptableDay(ago(-last))))).toEqual([day(10), day(0), day(0)]);
  });

  it('can be new unless one is under way', () => {
    const statuses = ['', 'WITHDRAWN', 'REJECTED', 'EXPIRED', 'PENDING', 'APPROVED'];
    // The first four statuses leave room for a new request, with '' standing for a record that has
    // none.
    expect(statuses.filter((resignationStatus) => mayApply({ resignationStatus }))).toEqual(statuses.slice(0, 4));
  });

  // Only whole days count, and there must be more of them than the cooling period. After 10 days
  // and 5 hours the difference is 10, which isn't above 10, so the answer is still no; after 11
  // days it's yes.
  it.each([
    ['REJECTED', 10, 5, false],
    ['REJECTED', 11, 0, true],
    ['WITHDRAWN', 10, 0, false],
  ])('after "%s" %d days and %d hours ago: %s', (resignationStatus, days, hours, canReapply) => {
    // A WITHDRAWN entry counts only if resignationWithdrawnBy is set, or else lastRefusal returns
    // undefined. For REJECTED the field makes no difference.
    const record = {
      resignationWithdrawnBy: 'manager',
      resignationHistory: [{ resignationStatus, resignationUpdatedOn: { $date: ago(days, hours).toISOString() } }],
    };
    expect(lastRefusal(record, { coolingPeriod: 10 })).toMatchObject({ canReapply });
    // A cooling period of 0 allows a new request at once, however recent the refusal.
    expect(lastRefusal(record, { coolingPeriod: 0 })).toMatchObject({ canReapply: true });
  });

  it('can be revoked up to the last working day', () => {
    // The day is compared without its time, so the last working day itself still counts. The
    // fourth case has a day ahead but fails on its status.
    const accepted = (offset: number) => ({ resignationStatus: 'APPROVED', approvedLastWorkingDate: day(offset) });
    expect([accepted(1), accepted(0), accepted(-1), { ...accepted(1), resignationStatus: 'PENDING' }].map(canRevoke)).toEqual([
      true,
      true,
      false,
      false,
    ]);
  });
});

it('keeps one set of contacts for the time after an exit, and every other one', () => {
  const own = { contacts: [{ type: 'MOBILE', contact: '1' }], addresses: [{ addressLine1: 'Home' }] };
  // Mimics saving: withExitContacts returns just the two lists, which replace those of the record.
  const write = (record: ReceivedRecord, phone: string) => ({
    ...record,
    ...withExitContacts(record, 'emp', { phone, emailID: 'a@b.cd', address: 'Lake Road' }, '560001'),
  });
  // The second write must replace the first. Number '2' goes and '3' comes, so there are three
  // contacts and not five, with the person's own '1' still in front.
  const twice = write(write(own, '2'), '3');
  expect(twice.contacts).toMatchObject([{ contact: '1' }, { contact: '3' }, { contact: 'a@b.cd' }]);
  expect(twice.addresses).toMatchObject([{}, { addressType: 'CUSTOM_ADDRESS', state: null, pincode: '560001' }]);
  expect(withoutExitContacts(twice)).toEqual(own);
  // A value that isn't a list is left out of the result, rather than turned into an empty list.
  expect(withoutExitContacts({ contacts: {} })).toEqual({});
});

// The phone cases show the limits: ten digits with a first digit of 6 or 9 pass, while nine
// digits, eleven digits or a leading 5 fail. An address needs six characters, and line breaks
// count among them.
it.each([
  ['phone', ['9876543210', '6000000000'], ['987654321', '5876543210', '98765432101']],
  ['emailID', ['a.b@home.in', '"a b"@x.org', 'a@[10.0.0.1]', 'a@DEMO.INVALID'], ['a@demo.invalid', 'a@home', 'a b@x.in', 'a..b@x.in']],
  ['address', ['123456', 'a\nb\nc\n'], ['12345']],
] as const)('checks the %s', (name, valid, invalid) => {
  // Comparing the leftovers with an empty list makes a failure name the texts that were judged
  // wrongly.
  expect(valid.filter((text) => !patterns[name].test(text))).toEqual([]);
  expect(invalid.filter((text) => patterns[name].test(text))).toEqual([]);
});

it('sends the amount to recover as it was typed', () => {
  const settled = { attencenceAndLeavesApproved: 1, claimsApproved: 1, idCardSubmitted: 1, separationRemarks: 'Done' } as const;
  // A result of false means that canFile refused and toForm never ran; undefined means that the
  // form may be filed without an amount. So '1,500' becomes 1500, but '250,50' is refused.
  const filed = (recoveryAmount: string) => canFile({ ...settled, recoveryAmount }) && toForm({ ...settled, recoveryAmount }).recoveryAmount;
  expect(['250.50', '1,500', '0', '', '250,50', '.'].map(filed)).toEqual([250.5, 1500, 0, undefined, false, false]);
});

describe('the section', () => {
  // A neutral starting point that each case overrides. The dates are plain markers, as only their
  // labels are compared.
  const state = {
    status: '', hasClearanceData: false, requestedOn: '1', lastWorkingDay: '2', lastWorkingdayNotice: '3',
    isWithdrawnByManger: false, canReapplyPostCoolingPeriod: false,
  };
  // The same status can look different: WITHDRAWN shows nothing unless the manager did it, and
  // APPROVED reads "Clearance Pending" until there is clearance data. An empty requestedOn drops
  // its line.
  it.each([
    ['', {}, undefined, [], undefined],
    ['WITHDRAWN', {}, undefined, [], undefined],
    ['PENDING', {}, 'In Review', ['Requested on', 'Last working day as per Notice Period'], 'Withdraw'],
    ['APPROVED', {}, 'Clearance Pending', ['Requested on', 'Last working day'], undefined],
    ['APPROVED', { hasClearanceData: true, requestedOn: '' }, 'Approved', ['Last working day'], undefined],
    ['WITHDRAWN', { isWithdrawnByManger: true }, 'Manager Revoked Resignation', ['Updated on'], undefined],
    ['REJECTED', { canReapplyPostCoolingPeriod: true }, 'Rejected', ['Updated on'], 'Re-apply'],
    ['EXPIRED', {}, 'Expired', ['Requested on'], 'Re-apply'],
  ])('says of "%s" with %j: %s', (status, more, text, dates, action) => {
    const look = sectionLook({ ...state, status, ...more });
    expect([look.badge?.text, (look.dates ?? []).map(([label]) => label), look.action]).toEqual([text, dates, action]);
  });

  // The order of the routes is compared too, so for PENDING the official page must come before the
  // request.
  it.each([
    ['', {}, ['SeparationRequest']],
    ['PENDING', {}, ['OfficialDetail', 'SeparationRequest']],
    ['WITHDRAWN', {}, ['SeparationRequest']],
    ['WITHDRAWN', { isWithdrawnByManger: true }, ['OfficialDetail']],
    ['APPROVED', {}, ['OfficialDetail']],
  ])('leads from "%s" with %j to %j elsewhere', (status, more, routes) =>
    expect(viewOnlyTargets({ ...state, status, ...more }).map(({ route }) => route)).toEqual(routes));
});

it('writes the cards', () => {
  // The extra hour makes sure that the last day is complete. The numbers count a year as 365 days
  // and a month as 30: 365 + 62 gives 1 year, 2 months and 2 days, and 731 gives 2 years and 1
  // day. A start in the future gives '0 days'.
  expect([0, -3, 1, 365, 366, 365 + 62, 731].map((days) => calculateExperience(ago(days, 1).toISOString()))).toEqual([
    '0 days', '0 days', '1 day', '1 year', '1 year 1 day', '1 year 2 months 2 days', '2 years 1 day',
  ]);
  expect(COMPANY_CARD({})).toEqual([]);
  // Each contact is its own index, so the expected '2' proves that the last of the two mobile
  // numbers is shown. With the email alone, the second card turns into the email card.
  const contacts = ['EMAIL', 'MOBILE', 'MOBILE'].map((type, index) => ({ type, contact: String(index) })) as EmployeeRecord['contacts'];
  expect(MANAGER_DATA({ contacts }).map(({ description }) => description)).toEqual([' ', '2']);
  expect(MANAGER_DATA({ contacts: contacts.slice(0, 1) })[1]).toMatchObject({ heading: 'Supervisor email' });
});
