/*
 * Checks the names, notices, warnings and button state that the card derives from its facts. The
 * rules are plain functions, so nothing is rendered, and `setKeyTranslate` turns keys into the
 * texts that are compared. Cases start from `ready`, in which a shift can be started, and override
 * what they are about. The merge is shallow: a row that gives `choice` replaces site, shift and
 * key together.
 */
import { setKeyTranslate } from '@/languages';
import type { DashboardSite } from '../choice/sites';
import { enableStartEndShiftBtn, getErrorMsg, getShiftName, getSiteName, isShiftLocked, readWarnings, type CardFacts } from './cardRules';

/**
 * Without `enforceRoster`, so the key 'gate' merely means a site without shifts; in `rostered` the
 * same key means that the roster gives none.
 */
const site: DashboardSite = { siteId: 'gate', siteName: 'North Gate', isValidSite: true, shifts: [], ownShifts: [], daysOff: [] };
const rostered = { ...site, enforceRoster: true };
const shift = { shiftName: 'Day', startTime: { hours: 9, period: 'AM' }, endTime: { hours: 6, period: 'PM' } } as const;

const ready: CardFacts = {
  isSelf: true,
  choice: { site, shiftKey: 'day', shift },
  currrentLoginTime: '',
  hasSites: true,
  isSiteAssigned: true,
  isReachKnown: true,
  mayMarkOneself: true,
  mayMarkOthers: false,
  isSupervisor: false,
  isFaceRegistered: true,
  isValidLocation: true,
  isValidTime: true,
  isShiftEnded: false,
  isAutoTimeEnabled: true,
  isCoolingDown: false,
  isCalculatingLogics: false,
};
const running = { currrentLoginTime: '2027-01-01 03:30:00' };
/**
 * This site has no `isValidSite`, so whether its place is known rests on `isReachKnown` alone.
 * When that is false too, the location warning is held back, but the button stays disabled.
 */
const afar = { isValidLocation: false, choice: { site: { siteId: 'afar' }, shiftKey: 'day' } };

// Columns are the case, the overridden facts, the site's name, the shift's name and the notice.
// With several suggestions the key '' differs from the id 'gate' and `suggestedShift` is
// undefined, so its length isn't 1 and the card asks for a shift.
test.each([
  ['a shift', {}, 'North Gate', 'Day (09:00AM - 06:00PM) ', undefined],
  ['no site near', { hasSites: false, choice: { shiftKey: '' } }, 'NA', 'NA', 'You are not near to any assigned site'],
  ['no site', { hasSites: false, isSiteAssigned: false, choice: { shiftKey: '' } }, 'Not assigned any site', 'Not assigned any site', 'No site assigned, kindly contact supervisor.'],
  ['no rostered shift', { choice: { site: rostered, shiftKey: 'gate' } }, 'North Gate', 'No shifts assigned', "You can't start shift because you have no assigned shift today."],
  ['a site without shifts', { choice: { site, shiftKey: 'gate' } }, 'North Gate', 'North Gate', undefined],
  ['a holiday', { choice: { site: rostered, shiftKey: 'HOLIDAY' } }, 'North Gate', 'Holiday', 'Hurray! Its a Holiday, Enjoy your best time.'],
  ['several suggestions', { choice: { site: { ...site, autoSelectShift: true }, shiftKey: '' } }, 'North Gate', 'Select Shift', undefined],
  ['a running shift of an unknown site', { ...running, hasSites: false, choice: { site, shiftKey: 'x', shift: { shiftName: 'Late' } } }, 'North Gate', 'Late', undefined],
] as const)('the card of %s', (_, more, siteName, shiftName, notice) => {
  const facts = { ...ready, ...more } as CardFacts;
  const reason = getErrorMsg(facts);
  expect([getSiteName(facts, setKeyTranslate), getShiftName(facts, setKeyTranslate)]).toEqual([siteName, shiftName]);
  expect(reason && setKeyTranslate(reason)).toBe(notice);
  // Notices are for oneself only, so the same facts must give none when marking others.
  expect(getErrorMsg({ ...facts, isSelf: false })).toBeUndefined();
});

// Columns are the case, the overridden facts, whether the button is enabled, and the warnings. The
// two don't mirror each other: a shift that runs for too long warns but can be ended, while a
// recent marking or an open camera disables the button without a word.
test.each([
  ['everything in order', {}, true, []],
  ['too early', { isValidTime: false }, false, ['Start Shift 15 min prior from the shift timing']],
  ['too late', { isShiftEnded: true }, false, ['The selected shift has ended']],
  ['elsewhere', { isValidLocation: false }, false, [/^Sorry you're on different location/]],
  ['without a face', { isFaceRegistered: false }, false, ['Please register face']],
  ['without the right', { mayMarkOneself: false }, false, [/^Marking your attendance is disabled/]],
  ['without a shift', { choice: { site: { ...site, autoSelectShift: true }, shiftKey: '' } }, false, ['Shift selection required']],
  ['with a clock set by hand', { isAutoTimeEnabled: false }, false, [/^Please enable automatic time/]],
  ['right after a marking', { isCoolingDown: true }, false, []],
  ['with the camera open', { isCalculatingLogics: true }, false, []],
  ['a shift that runs for too long', { ...running, isShiftEnded: true, isValidTime: false }, true, ['The selected shift has ended']],
  ['a shift that runs elsewhere', { ...running, isValidLocation: false }, false, [/^Sorry/]],
  ['a shift that runs at a site that is not around', { ...running, ...afar }, false, [/^Sorry/]],
  ['a shift that runs while nobody knows what is around', { ...running, ...afar, isReachKnown: false }, false, []],
  ['others without the right', { isSelf: false }, false, []],
  ['others, whatever holds for oneself', { isSelf: false, mayMarkOthers: true, isFaceRegistered: false, mayMarkOneself: false, isCoolingDown: true }, true, []],
] as const)('%s', (_, more, isEnabled, warnings) => {
  const facts = { ...ready, ...more } as CardFacts;
  expect(enableStartEndShiftBtn(facts)).toBe(isEnabled);
  // Comparing whole arrays fixes the number and order of the warnings, while each text need only
  // match as a pattern.
  expect(readWarnings(facts, setKeyTranslate)).toEqual(warnings.map((text) => expect.stringMatching(text)));
});

test('only who marks others may choose a shift that the roster doesn’t give', () => {
  const facts = { ...ready, choice: { site: rostered, shiftKey: 'WEEKLY_OFF' } };
  // Locked for a day off under an enforced roster, open to a supervisor, and open where the site
  // enforces no roster.
  expect([facts, { ...facts, isSupervisor: true }, ready].map(isShiftLocked)).toEqual([true, false, false]);
});
