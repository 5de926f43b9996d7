/*
 * Checks the module's address for each type and status; a row without a page expects an empty
 * text.
 */
import { config } from '@/platform/config';
import { onboardingAddress } from './onboarding';

const pending = { distributionId: 42, status: 'started', multiLingual: true };
/**
 * The number is a text here but numeric in `pending`, so the first row also checks that the two
 * are compared as texts.
 */
const cpl = { moduleType: 'CPL', moduleId: '42', isMandateModule: true };
const course = { ...cpl, moduleType: 'Course' };

// The slash in `a/b` has to come out as `%2F`, or the number would become two parts of the path.
test.each([
  ['a playlist of its own number', pending, cpl, 'playlist/42?onboarding=true&isMultilingual=true'],
  ['a playlist of another number', pending, { ...cpl, moduleId: 41 }, 'playlist/42?onboarding=true&isMultilingual=false'],
  ['a course', pending, course, 'course/42?onboarding=true&isMultilingual=true'],
  ['a course whose language is chosen', { ...pending, languageSelected: true }, course, 'course/42?onboarding=true&isMultilingual=false'],
  ['a module in one language', { distributionId: 'a/b' }, course, 'course/a%2Fb?onboarding=true&isMultilingual=false'],
  ['a finished module', { ...pending, status: 'Completed' }, cpl, undefined],
  ['no module', {}, cpl, undefined],
])('%s', (_, status, customisation, page) => {
  expect(onboardingAddress(status, customisation)).toBe(page ? config.HOMEPAGE_PWA_ENDPOINT + page : '');
});
