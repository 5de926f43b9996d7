import { config } from '@/platform/config';
import { addressOf, part, readList, send, type Outcome } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgId } from '@/store/selectors';
import type { Tag, TagRecord, TagSearchBox } from '@/store/types';
import { getFormattedFilter } from '../formatters/employees';
import { ask, customers, emptyRecord, kindsOf, type Keyed } from './ask';

export type TagKind = 'site' | 'role';

const kindQueries = {
  site: { query: 'type=site&product=Tavrel', only: (ids: string) => part`&locations=${ids}` },
  role: { query: 'type=role', only: (ids: string) => part`&functions=${ids}` },
};

function tagsUrl(orgId: string, kind: TagKind, ids: readonly string[]) {
  const { query, only } = kindQueries[kind];
  const address = addressOf(config.BASE_CUST_URL)`/org/${orgId}/app-tags`;
  return `${address}?${query}${ids.length > 0 ? only(ids.join(',')) : ''}`;
}

/** The sites or the roles of the organisation; only those with the given ids, if any. Fails as the call does. */
export async function getFilterList(orgId: string, kind: TagKind, ids: readonly string[] = []): Promise<Tag[]> {
  return readList<Tag>((await send({ url: tagsUrl(orgId, kind, ids), hasClient: true })).data, 'uuid');
}

export async function getFilterCount(orgId: string, kind: TagKind, ids: readonly string[] = []): Promise<number> {
  const { data } = await send({ url: `${tagsUrl(orgId, kind, ids)}&isCount=true`, hasClient: true });
  return readList<{ count?: number }>(data)[0]?.count ?? 0;
}

export interface PermittedTags {
  /** Ids of the sites and roles that the supervisor may see; every one when there are none. */
  location?: readonly string[];
  roleFunction?: readonly string[];
}

type FilterQuestion = Keyed & PermittedTags;

interface TagLists {
  siteList: TagRecord[];
  roleList: TagRecord[];
}

/** What the team can be filtered by. */
export const getSiteRoleFilter =
  ({ key = 'teamFilterList', location, roleFunction }: FilterQuestion = {}): AppThunk<Promise<Outcome<TagLists>>> =>
  (dispatch, getState) =>
    dispatch(
      ask({
        key,
        kinds: kindsOf('FILTER_LIST'),
        record: 'teamFilter',
        question: { location, roleFunction },
        async ask() {
          const orgId = selectOrgId(getState()) ?? '';
          const lists = [getFilterList(orgId, 'site', location), getFilterList(orgId, 'role', roleFunction)];
          const [siteList, roleList] = (await Promise.all(lists)).map(getFormattedFilter);
          return { siteList, roleList };
        },
      }),
    );

export const getSiteRoleFilterCount =
  ({ key = 'teamFilterCount', location, roleFunction }: FilterQuestion = {}): AppThunk<
    Promise<Outcome<Record<TagKind, number>>>
  > =>
  (dispatch, getState) =>
    dispatch(
      ask({
        key,
        kinds: kindsOf('FILTER_COUNT'),
        record: 'teamFilterCount',
        async ask() {
          const orgId = selectOrgId(getState()) ?? '';
          const counts = [getFilterCount(orgId, 'site', location), getFilterCount(orgId, 'role', roleFunction)];
          const [site, role] = await Promise.all(counts);
          return { site, role };
        },
      }),
    );

interface TagSearch extends Keyed {
  type: TagKind;
  searchedText: string;
  /** Where the results are kept; under the kind unless said. */
  box?: TagSearchBox;
}

/**
 * Finds tags by a part of their name. The service sends each match as a list of its surrounding tags, with the match at
 * the end.
 */
export const getTagSearch =
  (search: TagSearch): AppThunk<Promise<Outcome<TagRecord[]>>> =>
  (dispatch, getState) => {
    const { key = 'filterSearchList', type, searchedText, box = type } = search;
    const category = type === 'site' ? 'geographical' : 'functional';
    const url = customers(getState()) + part`/tags/search?key=${searchedText}&category=${category}&isFendraApp=true`;
    return dispatch(
      ask({
        key,
        kinds: kindsOf('FILTER_SEARCH_LIST'),
        record: 'searchFilterData',
        question: { type: box, searchedText },
        async ask() {
          const matches = readList<Tag[]>((await send({ url, hasClient: true })).data).filter(Array.isArray);
          return getFormattedFilter(matches.map((tags) => tags.at(-1)));
        },
        toPayload: (data) => ({ type: box, data }),
      }),
    );
  };

/** Empties the results, also of a search that is on its way. */
export const resetTagSearch = () => emptyRecord('searchFilterData', { type: actionTypes.RESET_FILTER_SEARCH });
