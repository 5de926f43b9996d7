import { config } from '@/platform/config';
import type { CustomisationData } from '@/store/types';
import { addressOf, readEntries } from '../requests';

const files = addressOf(config.REACT_APP_CLOUND_FRONT_URL);

/** The organisation's customisation: a plain file, read without the bearer token. */
export async function getCloufrontCustomizeData(orgId: string): Promise<CustomisationData> {
  try {
    const answer = await fetch(files`/customization/${orgId}/ess_properties.json`, { cache: 'no-store' });
    if (!answer.ok) return { error: true };
    const file = (await answer.json()) as Record<string, CustomisationData[] | undefined>;
    return readEntries<CustomisationData>(file[orgId] ?? [])[0] ?? {};
  } catch {
    return { error: true };
  }
}
