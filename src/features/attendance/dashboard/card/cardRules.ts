import type { Translate, TranslationKey } from '@/languages';
import { getSelectedShiftVal, isDayOff, usualTolerance } from '@/services/shiftTimes';
import { shiftStatusMessage } from '../../marking/dayOffMessages';
import type { Choice } from '../choice/choice';
import { mustChooseShift } from '../choice/sites';

/** What the card knows. */
export interface CardFacts {
  isSelf: boolean;
  choice: Choice;
  /** Start of one's own running shift; "" without one. */
  currrentLoginTime: string;
  /** Whether there are sites to choose from, and whether the person belongs to any. */
  hasSites: boolean;
  isSiteAssigned: boolean;
  /** The sites around the phone are known, so that a site that isn't among them is out of reach. */
  isReachKnown: boolean;
  mayMarkOneself: boolean;
  mayMarkOthers: boolean;
  /** May mark others in the whole organisation. */
  isSupervisor: boolean;
  isFaceRegistered: boolean;
  isValidLocation: boolean;
  isValidTime: boolean;
  isShiftEnded: boolean;
  isAutoTimeEnabled: boolean;
  /** The last marking for oneself was too recent for another one. */
  isCoolingDown: boolean;
  /** The camera is open, or a marking on its way. */
  isCalculatingLogics: boolean;
}

/** Whether the site's own id is chosen in place of a shift, as it has none for the person today. */
const lacksShift = ({ site, shiftKey }: Choice) => shiftKey === (site?.siteId ?? '');
const lacksRosteredShift = (choice: Choice) => lacksShift(choice) && Boolean(choice.site?.enforceRoster);

export function getSiteName({ choice: { site }, isSiteAssigned }: CardFacts, translate: Translate): string {
  if (site) return site.siteName;
  return isSiteAssigned ? 'NA' : translate('fendra_app.tavrel_and_shifts.not_assigned.not_assigned_any_site');
}

export function getShiftName(facts: CardFacts, translate: Translate): string {
  const { site, shift, shiftKey } = facts.choice;
  if (shift) return shift.startTime ? getSelectedShiftVal(shift) : shift.shiftName || getSiteName(facts, translate);
  if (isDayOff(shiftKey)) return translate(shiftStatusMessage[shiftKey].title);
  if (lacksRosteredShift(facts.choice)) return translate('fendra_app.tavrel_and_shifts.not_assigned.no_shifts_assigned');
  if (!site || !mustChooseShift(site) || lacksShift(facts.choice)) return getSiteName(facts, translate);
  return translate('fendra_app.attendance_logs.select_shift');
}

export function getButtonName({ isSelf, currrentLoginTime }: CardFacts): TranslationKey {
  if (!isSelf) return 'fendra_app.tavrel_and_shifts.mark_attendance_others';
  return currrentLoginTime
    ? 'fendra_app.tavrel_and_shifts.assigned.end_shift'
    : 'fendra_app.tavrel_and_shifts.assigned.start_shift';
}

/** Why there is nothing to mark today; undefined when there is something. */
export function getErrorMsg({ isSelf, choice, currrentLoginTime, ...facts }: CardFacts): TranslationKey | undefined {
  if (!isSelf || currrentLoginTime) return undefined;
  if (!facts.hasSites)
    return facts.isSiteAssigned
      ? 'fendra_app.tavrel_and_shifts.not_assigned.not_near'
      : 'fendra_app.tavrel_and_shifts.not_assigned.no_site_assigned_kindly_contact_supervisor';
  if (lacksRosteredShift(choice)) return 'fendra_app.tavrel_and_shifts.not_assigned.cant_start';
  return isDayOff(choice.shiftKey) ? shiftStatusMessage[choice.shiftKey].msg : undefined;
}

/** Only a supervisor may choose a shift where the roster gives none. */
export const isShiftLocked = ({ choice, isSupervisor }: CardFacts) =>
  !isSupervisor && Boolean(choice.site?.enforceRoster) && (isDayOff(choice.shiftKey) || lacksShift(choice));

/** A shift that runs can be ended at any time, but still at its site. */
export function enableStartEndShiftBtn(facts: CardFacts): boolean {
  const { isSelf, choice } = facts;
  const isRunning = isSelf && facts.currrentLoginTime !== '';
  return (
    facts.isAutoTimeEnabled &&
    (!facts.isShiftEnded || isRunning) &&
    (facts.isValidTime || isRunning) &&
    facts.isValidLocation &&
    !facts.isCalculatingLogics &&
    (facts.isFaceRegistered || !isSelf) &&
    (isSelf ? facts.mayMarkOneself : facts.mayMarkOthers) &&
    choice.shiftKey !== '' &&
    (!facts.isCoolingDown || !isSelf)
  );
}

/** What keeps the button from being pressed, in words. */
export function readWarnings(facts: CardFacts, translate: Translate): string[] {
  const { isSelf, choice } = facts;
  const isPlaceKnown = facts.isReachKnown || choice.site?.isValidSite !== undefined;
  const value = choice.site?.punchTimeTolerance ?? usualTolerance;
  const isEarly = isSelf && !facts.isValidTime && !facts.currrentLoginTime && choice.shiftKey !== '';
  const warnings: [isShown: boolean, key: TranslationKey, values?: { value: number }][] = [
    [isEarly, 'fendra_app.tavrel_and_shifts.assigned.start_shift_min_prior_from_the_shift_timing', { value }],
    [facts.isShiftEnded, 'fendra_app.tavrel_and_shifts.the_selected_shift_has_ended'],
    [isPlaceKnown && !facts.isValidLocation, 'fendra_app.tavrel_and_shifts.assigned.sorry_youre_on_different_location'],
    [isSelf && !facts.isFaceRegistered, 'fendra_app.tavrel_and_shifts.assigned.please_register_face'],
    [isSelf && !facts.mayMarkOneself, 'fendra_app.tavrel_and_shifts.marking_your_attendance_is_disabled'],
    [choice.shiftKey === '' && Boolean(choice.site?.autoSelectShift), 'fendra_app.tavrel_and_shifts.shift_selection_required'],
    [!facts.isAutoTimeEnabled, 'fendra_app.tavrel_and_shifts.set_auto_time_enabled'],
  ];
  return warnings.filter(([isShown]) => isShown).map(([, key, values]) => translate(key, values));
}
