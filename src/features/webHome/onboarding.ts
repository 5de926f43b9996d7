/*
 * Decides whether a learning module is still open, and builds its address below the home page.
 */
import { config } from '@/platform/config';
import { addressOf } from '@/services/requests';
import type { CustomisationData, OnboardingStatus } from '@/store/types';

/**
 * A missing status counts as not completed.
 */
export const isCompleted = (status?: string) => status?.toLowerCase() === 'completed';

/** The page of the learning module that the person has yet to finish; "" when there is none. */
export function onboardingAddress(
  { distributionId, status, multiLingual = false, languageSelected }: OnboardingStatus,
  { moduleType = '', moduleId }: Partial<NonNullable<CustomisationData['orgCustomizations']>> = {},
): string {
  if (!distributionId || isCompleted(status)) return '';
  const type = moduleType.toLowerCase();
  const isPlaylist = type === 'cpl';
  // A playlist has its language once the two numbers differ: 41 against 42 gives
  // `isMultilingual=false`. A course needs `languageSelected`, and other types never count as
  // having one.
  const hasLanguage = isPlaylist ? String(moduleId) !== String(distributionId) : type === 'course' && languageSelected === true;
  const segment = isPlaylist ? 'playlist' : type;
  const isMultilingual = multiLingual && !hasLanguage;
  return addressOf(config.HOMEPAGE_PWA_ENDPOINT)`${segment}/${distributionId}?onboarding=true&isMultilingual=${isMultilingual}`;
}
