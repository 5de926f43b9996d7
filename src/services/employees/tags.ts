import { config } from '@/platform/config';
import { warn } from '@/platform/warn';
import type { Tag } from '@/store/types';
import { readList, send } from '../requests';

/** By id. */
export type Tags = Record<string, Tag | undefined>;

/** The sites and roles with these ids; one that the service doesn't know is missing. */
export async function fetchTags(tagIds: readonly string[] = []): Promise<Tags> {
  const { data } = await send({
    transaction: 'Tags',
    url: `${config.BASE_CUST_URL}/tag?tagId=${tagIds.map(encodeURIComponent).join('&tagId=')}`,
    hasClient: true,
  });
  return Object.fromEntries(readList<Tag>(data, 'uuid').map((tag) => [tag.uuid, tag]));
}

/** `onDone` is called before the answer is given, also after a failure. */
export async function getTags(tagIds?: readonly string[], onDone: () => void = () => undefined): Promise<Tags> {
  const tags = await fetchTags(tagIds).catch((error: Error): Tags => {
    warn('Tags could not be looked up', error);
    return {};
  });
  onDone();
  return tags;
}
