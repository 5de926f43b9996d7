/*
 * Holds the English wording of messages that stand beside the large table, and with it the shape
 * of `MessageTable` and part of `TranslationKey`. The texts are reached by dotted paths such as
 * `messages.position.denied`, and `lookUp` falls back to them when another language has none. The
 * `platform` branch also goes as a whole object to `setPlatformWords`. `{{value}}` is filled in at
 * the lookup: `messages.proof` with the value 3 reads "Proof 3". On the web these texts are there
 * from the start, while the rest of the English table may still be loading.
 */
import { englishWords } from '@/platform/words';

/** What the app says beyond the texts of `tables/`. */
const en_IN = {
  messages: {
    platform: englishWords,
    position: {
      denied: 'Location access is denied',
      denied_advice: 'Your site is found by the location of this device. Allow this app to use it, then try again.',
      approximate: 'Your exact location is needed',
      approximate_advice:
        'This app may only use your approximate location, which doesn’t tell your site. Allow the precise one in its settings, then try again.',
      unavailable: 'Your location can’t be found',
      unavailable_advice: 'Switch on the location of this device, then try again.',
      timeout: 'Your location is taking too long',
      timeout_advice: 'Step outside or to a window, then try again.',
      searching: 'Looking for your location…',
      saved_without:
        'Your attendance is saved without your location, as it could not be found. Please switch your location on.',
      needed: 'Your location could not be found. Please switch it on for this app, then verify your face again.',
    },
    marking: {
      unknown_shifts: 'Your shifts could not be loaded',
      stored_unreadable: 'The picture of this attendance could not be read. Please mark your attendance again.',
      not_kept: 'This attendance could neither be sent nor saved on this phone. Please mark it again.',
      no_answer:
        'No answer came, and this phone has no room to save the picture. This attendance may count all the same: please look at the attendance logs before you mark it again.',
      start_refused:
        'The start of this shift was refused, so its end does not count. Please add the shift to your attendance logs.',
      saved_signed_out: 'Your attendance is saved on this phone. It will be sent once you have signed in again.',
    },
    proof: 'Proof {{value}}',
    card_picture_failed: 'The picture of this card could not be loaded',
    goes_on: 'This is still under way. You can go on: if it fails, you will be told.',
    already_decided: 'This request has already been decided',
    changed_since: 'This has changed in the meantime. Please look at it again.',
    cut_off: 'You were signed out while your last change was being sent. Please check it.',
  },
};

/**
 * Not declared `as const`: the texts keep the type `string`, so that a translation typed by
 * `MessageTable` may use words of its own.
 */
export default en_IN;
