/*
 * Opens the finder ahead of its use and drops the result.
 */
import { openFaceFinder } from './faceFinder.web';

export const prepareFinder = async (): Promise<void> => void (await openFaceFinder(false));
