/*
 * Follows a person's picks through `readSites` and `getCurrentShiftAndSite`, and checks which
 * site, shift and role result and whether they can be marked here and now. One list of sites, a
 * roster for a single day and one holiday report feed the tests. The helpers read the sites anew
 * on each call, so a test can't pass changes on through them. The clock is faked before each test,
 * because validity depends on the time.
 */
import { aLog, aShift, aSite } from '@/store/testing/records';
import type { DaySiteList, Shift, Site, SiteReports } from '@/store/types';
import type { OpenShift } from '../../marking/types';
import { forgetReach, getCurrentShiftAndSite, getSelectedRole, validateLocationAndTime, type Picks } from './choice';
import { readSites } from './sites';

// `readSiteShift` runs for real from its own module, which stands in for the whole entry that
// choice.ts imports.
jest.mock('@/services/offline', () => jest.requireActual('@/services/offline/siteShift'));

const today = '2027-01-01';
/**
 * Turns a 24-hour number into a 12-hour one: 22 becomes 10 PM, and 0 becomes 12 AM because `0 %
 * 12` falls through to 12.
 */
const hour = (hours: number) => ({ hours: hours % 12 || 12, minutes: 0, period: hours < 12 ? 'AM' : 'PM' }) as const;
const [day, night] = [aShift('day'), aShift('night', { startTime: hour(22), endTime: hour(6) })];
/**
 * Picked roles are matched by `_id`, so one built anew in a test equals the one in the site's
 * list.
 */
const role = (name: string, more = {}) => ({ _id: `gate-${name}`, roleId: name, roleName: name, isActive: true, isDefault: false, ...more });

const site = (siteId: string, more: Partial<Site> = {}) => aSite(siteId, { shifts: [day, night], ...more });
/**
 * 'gate' must stay first, as it is what is chosen without a pick. The others each stand for one
 * way in which a shift is suggested, rostered or lacking.
 */
const whole = [
  site('gate', { suggestedRoles: [role('guard', { isSelected: true }), role('cleaner'), role('old', { isActive: false })] }),
  site('unsure', { autoSelectShift: true, suggestedShift: [day, night] }),
  site('sure', { autoSelectShift: true, suggestedShift: [night] }),
  site('rostered', { enforceRoster: true }),
  site('free', { enforceRoster: true }),
  site('bare', { shifts: [], autoSelectShift: true, suggestedShift: [], isValidSite: false }),
];
const rostered: Partial<Record<string, Shift[]>> = { rostered: [night], free: [] };
/**
 * `data` keeps all shifts of a site, and the entry under the date holds the person's own. `??`
 * lets the empty roster of 'free' stand, while sites without an entry in `rostered` keep all their
 * shifts.
 */
const list: DaySiteList = { data: whole, [today]: whole.map((each) => ({ ...each, shifts: rostered[each.siteId] ?? each.shifts })) };
const reports: SiteReports[] = [{ siteId: 'free', 0: { date: today, status: 'HOLIDAY' } }];

const sites = () => readSites(list, reports, today);
const siteOf = (siteId: string) => sites().find((each) => each.siteId === siteId)!;
const choose = (picks: Picks = {}, isSelf = true, running?: OpenShift) =>
  getCurrentShiftAndSite({ sites: sites(), held: sites(), picks, isSelf, running });
const keys = (picks: Picks, isSelf = true) => [choose(picks, isSelf).site?.siteId, choose(picks, isSelf).shiftKey];

// No zone is given, so it is nine o'clock local time wherever the tests run.
beforeEach(() => jest.useFakeTimers({ now: new Date(`${today}T09:00:00`) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['the first site and its first shift', undefined, ['gate', 'day'], ['gate', 'day']],
  ['no shift where several are suggested', 'unsure', ['unsure', ''], ['unsure', '']],
  ['the single suggested shift', 'sure', ['sure', 'night'], ['sure', 'night']],
  ['the rostered shift, for others any', 'rostered', ['rostered', 'night'], ['rostered', 'day']],
  ['the day off, for others a shift', 'free', ['free', 'HOLIDAY'], ['free', 'day']],
  ['the site itself without shifts', 'bare', ['bare', 'bare'], ['bare', 'bare']],
] as const)('%s', (_, picked, own, others) => {
  const picks = picked ? { site: siteOf(picked) } : {};
  expect(keys(picks)).toEqual(own);
  expect(keys(picks, false)).toEqual(others);
});

test('what was picked stays, as long as it is offered', () => {
  expect(keys({ site: siteOf('gate'), shiftKey: 'night' })).toEqual(['gate', 'night']);
  // 'day' exists at the site but isn't rostered, so the pick gives way to 'night'.
  expect(keys({ site: siteOf('rostered'), shiftKey: 'day' })).toEqual(['rostered', 'night']);
  expect(keys({ site: { ...siteOf('gate'), siteId: 'found' }, shiftKey: 'night' })).toEqual(['found', 'night']);
  expect(keys({ site: siteOf('unsure'), takesFirstShift: true }, false)).toEqual(['unsure', 'day']);
});

test('newly loaded sites decide whether a picked one is still in reach', () => {
  const isInReach = (picks: Picks) => validateLocationAndTime(choose(picks), { isSelf: true }).isValidLocation;
  const found = { site: { ...siteOf('gate'), siteId: 'found' } };
  // 'found' isn't in the list, so its picked copy decides, and forgetting its reach puts it out of
  // reach. 'gate' is listed, and the list's own entry wins over the copy.
  expect([isInReach(found), isInReach(forgetReach(found)), isInReach(forgetReach({ site: siteOf('gate') }))]).toEqual([true, false, true]);
});

test('after midnight a running shift keeps its site, and no other is a choice', () => {
  const held = readSites(list, reports, '2027-01-02');
  expect(held[0]).toMatchObject({ shifts: [day, night], ownShifts: [] });
  const chosen = { sites: [], held, picks: {}, isSelf: true };
  expect(getCurrentShiftAndSite(chosen)).toEqual({ shiftKey: '' });
  // The shift is looked up in `held` among all shifts of the site, so it is found although
  // `ownShifts` is empty by now.
  expect(getCurrentShiftAndSite({ ...chosen, running })).toMatchObject({ site: { isValidSite: true }, shift: day });
});

/**
 * Its shift is 'day' although the roster gives 'night': a running shift isn't checked against the
 * roster.
 */
const running = { loginTime: `${today} 01:00:00`, siteId: 'rostered', shiftId: 'day', page: {} } as OpenShift;

test('the running shift has its own site and shift, and leaves the choice for others alone', () => {
  const picks = { site: siteOf('gate'), shiftKey: 'night' };
  expect(choose(picks, true, running)).toMatchObject({ site: { siteId: 'rostered' }, shiftKey: 'day', shift: day });
  expect(choose(picks, false, running)).toMatchObject({ site: { siteId: 'gate' }, shiftKey: 'night' });
  // A site that isn't listed takes its names from the page's text, split at the colon, so the
  // space stays in the shift's name.
  const afar = { ...running, siteId: 'afar', page: { site_shift: 'Afar: north gate' } as OpenShift['page'] };
  expect(choose(picks, true, afar)).toMatchObject({ site: { siteId: 'afar', siteName: 'Afar' }, shift: { shiftName: ' north gate' } });
  expect(choose({}, true, { ...running, siteId: 'bare', shiftId: '' })).toMatchObject({ shiftKey: 'bare', shift: undefined });
});

test('the role is the picked one, else the logged one, else the usual one', () => {
  const log = aLog(running.loginTime, { roleId: 'boss', roleName: 'Boss' });
  const logs = [{ siteId: 'gate', siteName: 'Gate', reports: [], logs: [log] }];
  // The log is found by login time and site together, so the shift has to run at 'gate' here.
  const own = { ...running, siteId: 'gate' };
  const roleOf = (picks: Picks, shift?: OpenShift) => getSelectedRole(choose({}), picks, logs, shift)?.roleName;
  expect([roleOf({}), roleOf({}, own), roleOf({ role: role('cleaner') }, own), roleOf({ role: role('old') })]).toEqual(['guard', 'Boss', 'cleaner', 'guard']);
  // `logs` holds this same object, so the change reaches the next call. The logged role then lacks
  // a name, and the site's selected one is taken.
  log.isRoleCaptureByDefault = true;
  expect(roleOf({}, own)).toBe('guard'); // without a default role's name
});

// The expected values are location, time and ended, in the order of the returned object. At 18:30
// the day shift has ended, but an hour of overtime keeps it open; at 08:00 it is too early for
// oneself but not for others.
test.each([
  ['gate', '09:00', {}, [true, true, false]],
  ['gate', '08:00', {}, [true, false, false]],
  ['gate', '18:30', {}, [true, true, true]],
  ['gate', '18:30', { overtime: { hours: 1 } }, [true, true, false]],
  ['gate', '08:00', { isSelf: false }, [true, true, false]],
  ['bare', '03:00', {}, [false, true, false]],
  ['bare', '03:00', { reachedSiteId: 'bare' }, [true, true, false]],
] as const)('at %s, %s (%j)', (siteId, clock, check, expected) => {
  jest.setSystemTime(new Date(`${today}T${clock}:00`));
  const validity = validateLocationAndTime(choose({ site: siteOf(siteId) }), { isSelf: true, ...check });
  expect(Object.values(validity)).toEqual(expected);
});
