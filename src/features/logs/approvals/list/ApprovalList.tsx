/*
 * Puts together the search field, the chips of the chosen filters, the paged list of cards and the
 * filter sheet. The hook owns the search text, the loading and the rows, and the chosen filter is
 * read from the store. Chips and sheet both hand a new choice to the same callback of the hook, so
 * the two ways to change a filter end in one path. What is kept here is just whether the sheet is
 * open.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { readDate } from '@/services/dates';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { Search } from '@/ui/kit/fields/Search';
import { PagedList } from '@/ui/kit/page/PagedList';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { Chips } from '../filters/Chips';
import { Filters } from '../filters/Filters';
import { getApprovalFilters } from '../service';
import { ApprovalCard, type ApprovalCardProps } from './ApprovalCard';
import { ListLoader } from './ListLoader';
import { useApprovals, type ApprovalRow } from './useApprovals';

/**
 * Rows are told apart by the id of their request, so a card keeps its identity when rows are added
 * around it.
 */
const idOf = ({ item }: ApprovalRow) => item.logId;

/** The requests by day, with their search and filters. The page's sheet opens without drawing them anew. */
export const ApprovalList = memo(function ApprovalList(card: Pick<ApprovalCardProps, 'onOpen' | 'onDecide'>) {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const { searchText, onSearch, onApplyFilter, shownType, list } = useApprovals();
  const [showFilters, setShowFilters] = useState(false);
  const filterObj = useAppSelector(({ logs }) => logs.filterObj);
  // Until the organisation's setting is known, the cards show no chips.
  const { isRoleUpdateEnabled: showsChanges = false } = useAppSelector(selectOrgConfig);

  // The sheet opens at once and the choices are asked for afterwards, on each opening, so they
  // belong to the type of request now shown.
  const openFilters = () => {
    setShowFilters(true);
    void dispatch(getApprovalFilters({ regularisationType: shownType }));
  };
  // There are no separate heading rows: the first request of a day draws the date above its card,
  // and the others get a dividing line instead. A row therefore has to know whether it is the
  // first of its day, which the hook works out.
  return (
    <>
      <View style={styles.search}>
        <Search
          placeholder={translate('fendra_app.team_page.regularisation_approvals.search_by_employee_name')}
          searchedText={searchText}
          handleOnSearch={onSearch}
          customStyle={styles.field}
        />
        <PictureButton
          picture={icons.filterBlue}
          label={translate('fendra_app.team_page.regularisation_approvals.filters')}
          onPress={openFilters}
        />
      </View>
      <Chips filterObj={filterObj} onChange={onApplyFilter} />
      <PagedList
        {...list}
        idOf={idOf}
        renderItem={({ item: { item, isFirst } }) => (
          <View style={!isFirst && styles.divided}>
            {isFirst && <Text style={[texts.label, styles.day]}>{readDate(item.date)?.format('DD/MM/YYYY')}</Text>}
            <ApprovalCard item={item} showsChanges={showsChanges} {...card} />
          </View>
        )}
        onEndReachedThreshold={0.75}
        maxToRenderPerBatch={6}
        placeholder={<ListLoader />}
        contentContainerStyle={styles.list}
      />
      <Filters
        showFilters={showFilters}
        filterObj={filterObj}
        onFilterOpenClose={setShowFilters}
        onApplyFilter={(choice) => {
          // The sheet gives its choice once, when it is applied, and is then closed from here;
          // closing it in another way leaves the filter as it was.
          onApplyFilter(choice);
          setShowFilters(false);
        }}
      />
    </>
  );
});

const styles = StyleSheet.create({
  search: { flexDirection: 'row', alignItems: 'center', gap: size[16], paddingHorizontal: size[16], paddingTop: size[12] },
  field: { flex: 1 },
  // Keeps the last buttons clear of the snack bar.
  list: { paddingBottom: size[80] },
  day: { paddingHorizontal: size[16], paddingVertical: size[8], backgroundColor: colors.blueFive },
  divided: { borderTopWidth: 1, borderTopColor: colors.borderColor },
});
