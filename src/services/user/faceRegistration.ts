/*
 * Asks the service for a person's face registration. A failure ends in a warning and undefined, so
 * the user record load can fall back to the last face it knows.
 */
import { config } from '@/platform/config';
import { warn } from '@/platform/warn';
import type { FaceRegistration } from '@/store/types';
import { addressOf, send } from '../requests';

const tavrel = addressOf(config.BASE_TAVREL_URL);

/** The registered face; undefined when the service could not say. `getEmployeeFace` gives the picture itself. */
export async function getEmployeeFaceInfo(
  orgId: string,
  empId: string,
  clientId?: string | number | null,
): Promise<FaceRegistration | undefined> {
  try {
    const { data } = await send<FaceRegistration>({
      transaction: 'Face registration',
      url: tavrel`/org/${orgId}/emp/${empId}/face-registration`,
      hasClient: true,
      clientId,
    });
    return data;
  } catch (error) {
    // Not thrown on: the user record load awaits this inside Promise.all, where a rejection would
    // fail the whole record.
    warn('The face registration could not be read', error);
    return undefined;
  }
}
