/*
 * Maps each result type to its words and to whether it counts as failed, and offers the lookups
 * that read this table. They take any string, null or undefined, since they go through contentOf,
 * which answers undefined for a type that the table lacks. Callers then get "not known", "not
 * failed" or empty texts, so a new type from the service breaks no screen. The table holds keys
 * and a few fixed texts; textsOfType turns them into words with the caller's `translate`.
 */
import type { Translate, TranslationKey } from '@/languages';
import type { MarkingType } from '@/store/types';

/** These have no key and are English in every language. */
type FixedText = 'Login failed' | 'Verification Pending' | 'device not found within site';
/**
 * A plain string that is neither a key nor one of the fixed texts doesn't compile, so a mistyped
 * key shows up here and not on the screen.
 */
type ResultText = TranslationKey | FixedText;

interface TypeContent {
  heading: ResultText;
  subheading: ResultText;
  /** The pair tells one face from several. */
  message?: ResultText | { many: ResultText; single: ResultText };
  /**
   * Set apart from the heading, as a refused logout has failed too, though it bears another
   * heading than a refused login.
   */
  failed: boolean;
}

/**
 * Fits only refusals under the common login heading; entries with another heading are written out
 * in the table. Without a message, as for WRONG_SHIFT_TIME, textsOfType gives "" and the card
 * leaves that line out.
 */
const failedLogin = (subheading: ResultText, message?: TypeContent['message']): TypeContent => ({
  heading: 'fendra_app.login_status.login_failed',
  subheading,
  message,
  failed: true,
});

const pending = 'Verification Pending';
const noDevice = 'device not found within site';

/** What the screens say of each result type of the service. */
export const typesContent: Readonly<Record<MarkingType, TypeContent>> = {
  LOG_IN: {
    heading: 'fendra_app.login_status.logged_in_successfully',
    subheading: 'fendra_app.login_status.attendance_marked',
    failed: false,
  },
  LOG_OUT: {
    heading: 'fendra_app.login_status.logged_out_successfully',
    subheading: 'fendra_app.login_status.attendance_marked',
    failed: false,
  },
  FACE_NOT_FOUND: failedLogin('fendra_app.login_status.photo_mismatch', {
    many: 'fendra_app.login_status.many_photos_not_match_profile',
    single: 'fendra_app.login_status.single_photos_not_match_profile',
  }),
  OT_NOT_ASSIGNED: failedLogin(
    'fendra_app.login_status.ot_not_assigned',
    'fendra_app.login_status.overtime_not_assigned_worked_more',
  ),
  LOGS_OVER_LAPPING: failedLogin(
    'fendra_app.login_status.duplicate_log_found',
    'fendra_app.login_status.duplicate_log_found',
  ),
  RESTRICTED_LEAVE: failedLogin(
    'fendra_app.login_status.restricted_leave',
    'fendra_app.login_status.restricted_leave',
  ),
  EMP_NOT_FOUND: failedLogin(
    'fendra_app.login_status.employee_not_found',
    'fendra_app.login_status.employee_is_not_part_of_this_site',
  ),
  NO_SHIFT_ASSIGNED: failedLogin(
    'fendra_app.login_status.no_shift_assigned',
    'fendra_app.login_status.cannot_login_no_shift',
  ),
  WRONG_SHIFT: failedLogin('fendra_app.login_status.wrong_shift', 'fendra_app.login_status.marking_wrong_shift'),
  WRONG_SHIFT_TIME: failedLogin('fendra_app.login_status.assigned_shift_ended'),
  NO_PERMISSION: failedLogin(
    'fendra_app.login_status.no_permission',
    'fendra_app.login_status.do_not_have_permission_mark_attendance',
  ),
  WEEKLY_OFF: failedLogin('fendra_app.login_status.weekly_off', 'fendra_app.login_status.on_weekly_off'),
  REST_DAY: failedLogin('fendra_app.login_status.rest_day', 'fendra_app.login_status.on_rest_day'),
  DIFFERENT_LOCATION: failedLogin(
    'fendra_app.login_status.different_location',
    'fendra_app.login_status.employee_already_logged_different_site',
  ),
  EMP_TERMINATED: failedLogin(
    'fendra_app.team_page.terminate_employee.terminated',
    'fendra_app.login_status.employee_is_terminated',
  ),
  ALREADY_LOGGED_IN: failedLogin(
    'fendra_app.login_status.already_logged_in',
    'fendra_app.login_status.please_try_again_2_min',
  ),
  ALREADY_LOGGED_OUT: {
    heading: 'fendra_app.login_status.logout_failed',
    subheading: 'fendra_app.login_status.already_logged_out',
    message: 'fendra_app.login_status.please_try_again_2_min',
    failed: true,
  },
  BGV_NOT_VERFIED: { heading: 'Login failed', subheading: pending, message: pending, failed: true },
  NO_DEVICE_WITH_IN_SITE: { heading: 'Login failed', subheading: noDevice, message: noDevice, failed: true },
};

/**
 * Asks for the table's own entries only: a type such as "constructor" would otherwise find what
 * every object inherits and pass for a known one.
 */
const contentOf = (type: string | null | undefined): TypeContent | undefined =>
  type && Object.hasOwn(typesContent, type) ? typesContent[type as MarkingType] : undefined;

/**
 * Narrows the string to MarkingType, which lets groupFaces use a status as the key of a card.
 */
export const isKnownType = (type: string | null | undefined): type is MarkingType => contentOf(type) !== undefined;

/** A type that the table lacks hasn't failed, and has no texts. */
export const isFailedType = (type: string | null | undefined): boolean => contentOf(type)?.failed ?? false;

/** The texts of a type for that many faces, each empty where there is none. */
export function textsOfType(type: string | null | undefined, translate: Translate, faces = 1) {
  // The empty object stands in for an unknown type: all three parts are then undefined and are
  // read as "".
  const { heading, subheading, message } = contentOf(type) ?? {};
  // `translate` gives a text that is no key back unchanged.
  const read = (text?: ResultText) => (text ? translate(text as TranslationKey) : '');
  // Only a message may come as a pair. With 3 faces it is `many`; with 1, the default, or 0 it is
  // `single`.
  return {
    heading: read(heading),
    subheading: read(subheading),
    message: read(typeof message === 'object' ? message[faces > 1 ? 'many' : 'single'] : message),
  };
}
