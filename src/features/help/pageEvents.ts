/*
 * Names the analytics events of the help pages and sends them with their details. Small factories
 * fix an event's name first and return the function that pages call later with the module,
 * category or question. Events whose name depends on the case, such as answers and feedback, have
 * functions of their own.
 */
import { createEvent } from '@/services/events';
import { MODULES } from './modules';

/** The analytics events of the help pages. Module and category are keys; a question is in the person's language. */

const answerEvents: Partial<Record<string, string>> = {
  [MODULES.Attendance]: 'ZV_help_faq_attendance',
  [MODULES.Leaves]: 'ZV_help_faq_leaves',
  [MODULES.Profile]: 'ZV_help_faq_profile',
  [MODULES.Login]: 'ZV_help_faq_login',
  [MODULES.Troubleshoot]: 'ZV_help_faq_troubleshoot',
};

/**
 * A module without an entry is sent as 'ZV_help_faq_others', and its key isn't among the details.
 * onPressFaq('Leaves') sends 'ZV_help_faq_leaves' with two empty texts.
 */
export const onPressFaq = (module: string, category = '', subCategory = '') =>
  createEvent(answerEvents[module] ?? 'ZV_help_faq_others', { category, subCategory });

/**
 * The returned function takes no details, so whatever a press handler passes to it is dropped.
 */
const plain = (name: string) => () => createEvent(name);
const ofModule = (name: string) => (module = '') => createEvent(name, { module });
const ofCategory = (name: string) => (module: string, category = '') => createEvent(name, { module, category });
/**
 * The order of arguments matters: all three are plain texts, so the compiler can't notice a swap.
 */
const ofQuestion =
  (name: string) =>
  (module = '', category = '', subCategory = '') =>
    createEvent(name, { module, category, subCategory });

/**
 * Given directly as a press handler it would get the press event, which is truthy, and report
 * "view all"; wrap it in a function instead.
 */
export const onPressYourQueries = (isViewAll = false) =>
  createEvent(isViewAll ? 'ZV_help_view_all_queries' : 'ZV_help_your_queries');
export const onPressQueryCard = plain('ZV_help_query_card');
export const onPressOpenQueries = plain('ZV_help_open_queries');
export const onPressClosedQueries = plain('ZV_help_closed_queries');
export const onPressYourQueriesError = plain('ZV_help_your_queries_error');

export const onPressCallbackRequested = ofQuestion('ZV_help_Callback_ZV');
export const onPressCallbackRequestedError = ofQuestion('ZV_help_callback_zv_error');

export const onPressContactSupervisor = ofModule('ZV_help_Call_Supervisor');
export const onContactSupervisorShown = ofModule('ZV_help_call_supervisor_shown');
export const onPressContactSupervisorError = ofModule('ZV_help_call_supervisor_error');

export const onPressContactUs = ofCategory('ZV_help_contact_us');
export const onPressHelpRelevantYes = ofQuestion('ZV_help_relevant_yes');
export const onPressHelpRelevantNo = ofQuestion('ZV_help_relevant_no');
export const onPressContactUsPostRelevance = ofQuestion('ZV_help_contact_us_post_relevance');

export const onPressSubmit = ofCategory('ZV_help_submit');
export const onPressSubmitError = ofCategory('ZV_help_submit_error');

/**
 * Sends two events: one for any feedback and one that tells good from bad. With isGood false the
 * second is 'ZV_help_feedback_submitted_bad'.
 */
export function onPressFeedbackSubmit(module: string, category = '', isGood = true) {
  createEvent('ZV_help_feedback_submitted', { module, category });
  createEvent(isGood ? 'ZV_help_feedback_submitted_good' : 'ZV_help_feedback_submitted_bad', { module, category });
}
