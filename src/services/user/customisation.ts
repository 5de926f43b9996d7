import { config } from '@/platform/config';
import { fetchInTime } from '@/platform/fetchInTime';
import type { CustomisationData } from '@/store/types';
import { addressOf, readEntries } from '../requests';

const files = addressOf(config.REACT_APP_CLOUND_FRONT_URL);

/** In ms. The app can do without it, and the person waits for their tabs. */
const limit = 8000;

/** The organisation's customisation: a plain file, read without the bearer token. */
export const getCloufrontCustomizeData = (orgId: string): Promise<CustomisationData> =>
  fetchInTime<CustomisationData>(files`/customization/${orgId}/ess_properties.json`, { cache: 'no-store', limit }, async (answer) => {
    if (!answer.ok) return { error: true };
    const file = (await answer.json()) as Record<string, CustomisationData[] | undefined>;
    return readEntries<CustomisationData>(file[orgId] ?? [])[0] ?? {};
  }).catch(() => ({ error: true }));
