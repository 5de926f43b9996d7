/*
 * Holds the wiring of the help catalogue: which issues a module has, which questions an issue has,
 * and which texts answer them. It contains keys only; the functions that read it turn them into
 * texts of the current language. The two tables are joined by the issue's name, such as "Login
 * failure", and the answers aren't grouped by module, so a name with answers must belong to one
 * module only. "Other" is repeated in all modules because it has no answers and is left out of the
 * categories.
 */
import type { TranslationKey } from '@/languages';
import type { MODULES } from '../modules';

/**
 * Works on one member of the key union at a time: "fendra_app.helpAndSupport.open" gives "open",
 * and a key from elsewhere gives never, which drops out of the union.
 */
type LeafOf<Key> = Key extends `fendra_app.helpAndSupport.${infer Leaf}` ? Leaf : never;
/**
 * Typing the tables with this makes the compiler refuse a question or answer line that has no
 * translation key.
 */
export type HelpText = LeafOf<TranslationKey>;

/** What each module's questions and tickets are about: the name of its issue type on the help desk, and its text. */
export const issues: Record<keyof typeof MODULES, Partial<Record<string, HelpText>>> = {
  Login: { 'Login failure': 'login_failure', Other: 'other' },
  Profile: { 'Logout failure': 'logout_failure', Other: 'other' },
  Attendance: {
    'Adding Log': 'adding_log',
    'Past Attendance record': 'past_attendance_record',
    'Editing log': 'editing_log',
    'Delete log': 'delete_log',
    'Face registration': 'face_registration',
    'Marking Attendance': 'marking_attendance',
    'Shift related': 'shift_related',
    'Weekly off': 'weekly_off',
    Other: 'other',
  },
  Leaves: { 'Apply leaves': 'apply_leaves', 'Cancel leaves': 'cancel_leaves', Other: 'other' },
  Troubleshoot: { 'Troubleshoot issues': 'troubleshoot_issues', Other: 'other' },
};

/** Several texts that stand below one another as one line of the answer. */
export interface Steps {
  /**
   * Joined with a newline and a space, so the lines after the first are slightly indented.
   */
  steps: HelpText[];
  /**
   * Follows the steps after a newline without that space, so it stands apart as a closing line.
   */
  end?: HelpText;
}

/**
 * A question's key is also the key of its own text, which is why the record is keyed by HelpText.
 * An array item is one line of the answer, whether it is a single text or a group of steps.
 */
type Questions = Partial<Record<HelpText, (HelpText | Steps)[]>>;

/**
 * One array shared by three questions, so changing it in place would change all three answers.
 */
const startAgain: HelpText[] = ['troubleshoot_to_do_sol'];

/** By issue: each question with the lines of its answer. */
export const answers: Partial<Record<string, Questions>> = {
  'Login failure': {
    unable_to_login: ['unable_to_login_solution'],
    no_otp: ['no_otp_solution'],
    incorrect_otp: ['incorrect_otp_solution'],
  },
  'Adding Log': {
    how_add_log: ['how_add_log_solution'],
    not_able_to_add: ['not_able_to_add_solution_1', 'not_able_to_add_solution_2', 'not_able_to_add_solution_3'],
  },
  'Past Attendance record': {
    past_attendance_not_reflecting: ['past_attendance_not_reflect_sol'],
    past_mark_attendance_not_reflecting: ['past_mark_attendance_not_reflecting_sol'],
  },
  'Delete log': { how_delete_log: ['how_delete_log_solution'] },
  'Editing log': { not_able_edit_log: ['not_able_edit_log_solution'] },
  'Face registration': {
    could_not_register_face: ['could_not_register_face_solution_1', 'could_not_register_face_solution_2'],
  },
  'Marking Attendance': {
    facing_network_issue: ['facing_network_issue_solution'],
    could_not_sync_logs: ['could_not_sync_logs_solution'],
    could_not_mark_tavrel: [
      {
        steps: [
          'could_not_mark_tavrel_solution',
          'could_not_mark_tavrel_solution_1',
          'could_not_mark_tavrel_solution_2',
          'could_not_mark_tavrel_solution_3',
          'could_not_mark_tavrel_solution_4',
          'could_not_mark_tavrel_solution_5',
          'could_not_mark_tavrel_solution_6',
        ],
      },
    ],
    could_not_mark_tavrel_location: ['could_not_mark_tavrel_location_solution'],
    not_open_application: ['not_open_application_solution'],
    sites_not_found: [
      {
        steps: ['sites_not_found_solution', 'sites_not_found_solution_1', 'sites_not_found_solution_2'],
        end: 'sites_not_found_solution_3',
      },
    ],
  },
  'Shift related': {
    shift_not_found: ['shift_not_found_solution'],
    shift_selection_not_reflecting: ['shift_selection_not_reflecting_sol'],
    shift_time_not_updated: ['shift_time_not_updated_solution'],
  },
  'Weekly off': { weekly_off_not_reflect: ['weekly_off_not_reflect_sol'] },
  'Apply leaves': {
    not_able_to_apply_leave: ['not_able_to_apply_leave_solution'],
    not_able_to_see_holidays: ['not_able_to_see_holidays_solution'],
    could_not_apply_leave: ['could_not_apply_leave_solution'],
  },
  'Cancel leaves': { cancel_applied_leave: ['cancel_applied_leave_solution'] },
  'Logout failure': { unable_to_logout: ['unable_to_logout_solution'] },
  'Troubleshoot issues': {
    network_error_to_do: startAgain,
    blank_screen_to_do: startAgain,
    app_crash_to_do: startAgain,
  },
};
