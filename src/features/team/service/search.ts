/*
 * Searches the active members by text, either for their number or for a page of rows, and can
 * empty the results again. Both getters put the same filters, manager and pending condition into
 * the address, so the count fits the list. The count goes to a record of its own; the rows go
 * through fetchRows and are joined to those already stored when a further page is loaded.
 */
import { part, type Outcome } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { TeamEmployeeRow } from '@/store/types';
import { ask, employees, emptyRecord, kindsOf, reportingTo, tagsIn, type Keyed, type Paged } from './ask';
import { fetchCount } from './counts';
import type { MembersQuestion } from './members';
import { employeeKeys, fetchRows, joinPage } from './rows';

interface SearchQuestion extends MembersQuestion {
  searchedText?: string;
  isFacePending?: boolean;
}

/**
 * Yields a whole parameter with its "&" or nothing, so it can stand anywhere after the first
 * parameter.
 */
const pendingOnly = (isFacePending?: boolean) => (isFacePending ? '&faceRegistration=PENDING' : '');

export const getEmployeeSearchCount =
  ({ key = 'teamEmpSearchCount', ...question }: Keyed & SearchQuestion): AppThunk<Promise<Outcome<number>>> =>
  (dispatch, getState) => {
    const { searchedText = '', isFacePending, filterTags, reprteeId } = question;
    const query = `?isCount=true&isActive=true${pendingOnly(isFacePending)}${tagsIn(filterTags)}`;
    // The part tag encodes what is put in: "R&D 1" becomes "R%26D%201". Joined as plain text, its
    // "&" would end the parameter early.
    const text = part`&key=${searchedText}&category=profile`;
    const url = `${employees(getState())}/employee/search${query}${text}${reportingTo(getState(), reprteeId)}`;
    return dispatch(
      ask({ key, kinds: kindsOf('EMP_SEARCH_COUNT'), record: 'empSearchCount', question, ask: () => fetchCount({ url }) }),
    );
  };

/** A page of the members whose name or number holds the text. */
export const getEmployeeSearchList =
  (options: Paged & SearchQuestion): AppThunk<Promise<Outcome<TeamEmployeeRow[]>>> =>
  (dispatch, getState) => {
    // Paging and key are split off, so the question is the same for page 1 and page 2 of one
    // search and changes with the text or the filters.
    const { key = 'teamEmpSearchList', pageNumber = 1, isLoadMore = false, ...question } = options;
    const { searchedText = '', isFacePending, filterTags, reprteeId } = question;
    const query = `?isActive=true${tagsIn(filterTags)}${pendingOnly(isFacePending)}`;
    const page = part`&pageNumber=${pageNumber}&key=${searchedText}`;
    const details = '&decryptContact=true&category=profile&allDetails=true&roleName=true';
    // The manager is added last; without a reprteeId it is the user, as in "&reportsTo=ravi".
    const url = `${employees(getState())}/employee/search${query}${page}${details}${reportingTo(getState(), reprteeId)}`;
    return dispatch(
      ask({
        key,
        kinds: kindsOf('EMP_SEARCH_LIST'),
        record: 'empSearchedList',
        question,
        isFurtherPage: isLoadMore,
        // Rows of a search name their employee by uuid, as those of the member list do, hence the
        // same employeeKeys.
        ask: () => fetchRows({ url, requiredKeys: employeeKeys }),
        // Reads the stored rows when the payload is made. A first page ignores them and replaces
        // the list, also when it is empty.
        toPayload: (rows, { team }) => joinPage(rows, team.empSearchedList, pageNumber, isLoadMore),
      }),
    );
  };

/** Empties the results, also of a search that is on its way. */
export const resetEmployeeSearch = () =>
  emptyRecord('empSearchedList', {
    type: actionTypes.EMP_SEARCH_LIST_DATA,
    key: 'teamEmpSearchList',
    payload: { formattedData: [], pageNumber: 1 },
  });
