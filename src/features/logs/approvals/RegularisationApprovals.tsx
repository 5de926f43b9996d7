import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { crashReports } from '@/platform/crashReports';
import { readDate } from '@/services/dates';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { Search } from '@/ui/kit/fields/Search';
import { Overlay } from '@/ui/kit/overlays/Overlay';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { selectDecisionStatus } from './decisions/decisionStatus';
import { SnackBar } from './decisions/SnackBar';
import { useDecisions } from './decisions/useDecisions';
import { DetailSheet } from './detail/DetailSheet';
import { useDetail } from './detail/useDetail';
import { Chips } from './filters/Chips';
import { Filters } from './filters/Filters';
import { ApprovalCard } from './list/ApprovalCard';
import { ListLoader } from './list/ListLoader';
import { useApprovals, type ApprovalRow } from './list/useApprovals';
import { selectShownType } from './regularisationType';
import { getApprovalFilters } from './service';

const idOf = ({ item }: ApprovalRow) => item.logId;

/** Where a supervisor decides the corrections of logs that wait. */
function RegularisationApprovals() {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const { searchText, onSearch, onApplyFilter, list } = useApprovals();
  const { selectedLog, ...detail } = useDetail();
  const { removedLog, onApproveOrRejectLog, onUndo } = useDecisions((logId) => {
    if (logId === selectedLog?.logId) detail.onCloseBottomSlider();
  });
  const [showFilters, setShowFilters] = useState(false);
  const filterObj = useAppSelector(({ logs }) => logs.filterObj);
  const shownType = useAppSelector(selectShownType);
  const status = useAppSelector((state) => selectDecisionStatus(state, shownType));
  const { isRoleUpdateEnabled: showsChanges = false } = useAppSelector(selectOrgConfig);
  /** The open sheet makes room for the way to take its decision back. */
  const isDecidedInSheet = detail.isOpen && selectedLog?.logId === removedLog?.logId;
  const snackBar = <SnackBar removedLog={removedLog} onUndo={onUndo} />;

  const openFilters = () => {
    setShowFilters(true);
    void dispatch(getApprovalFilters({ regularisationType: shownType }));
  };
  return (
    <Page title={translate('fendra_app.team_page.regularisation_approvals.regularisation approvals')}>
      <View style={styles.search}>
        <Search
          placeholder={translate('fendra_app.team_page.regularisation_approvals.search_by_employee_name')}
          searchedText={searchText}
          handleOnSearch={onSearch}
          customStyle={styles.field}
        />
        <SmallPressable
          accessibilityRole="button"
          accessibilityLabel={translate('fendra_app.team_page.regularisation_approvals.filters')}
          onPress={openFilters}
        >
          <Image source={icons.filterBlue} style={styles.filter} />
        </SmallPressable>
      </View>
      <Chips filterObj={filterObj} onChange={onApplyFilter} />
      <PagedList
        {...list}
        idOf={idOf}
        renderItem={({ item: { item, isFirst } }) => (
          <View style={!isFirst && styles.divided}>
            {isFirst && <Text style={[texts.label, styles.day]}>{readDate(item.date)?.format('DD/MM/YYYY')}</Text>}
            <ApprovalCard
              item={item}
              status={status}
              showsChanges={showsChanges}
              onOpen={detail.onOpen}
              onDecide={onApproveOrRejectLog}
            />
          </View>
        )}
        onEndReachedThreshold={0.75}
        maxToRenderPerBatch={6}
        placeholder={<ListLoader />}
        contentContainerStyle={styles.list}
      />
      {!isDecidedInSheet && snackBar}
      <DetailSheet
        isOpen={detail.isOpen && !isDecidedInSheet}
        log={selectedLog}
        message={detail.message}
        onChangeMessage={detail.setMessage}
        status={status}
        onDecide={onApproveOrRejectLog}
        onClose={detail.onCloseBottomSlider}
      />
      <Overlay isOpen={isDecidedInSheet} slideFrom={0} onBack={detail.onCloseBottomSlider} contentStyle={StyleSheet.absoluteFill}>
        {snackBar}
      </Overlay>
      <Filters
        showFilters={showFilters}
        filterObj={filterObj}
        onFilterOpenClose={setShowFilters}
        onApplyFilter={(choice) => {
          onApplyFilter(choice);
          setShowFilters(false);
        }}
      />
    </Page>
  );
}

export default crashReports.profile('RegularisationApprovals', RegularisationApprovals);

const styles = StyleSheet.create({
  search: { flexDirection: 'row', alignItems: 'center', gap: size[16], paddingHorizontal: size[16], paddingTop: size[12] },
  field: { flex: 1 },
  filter: { width: size[24], height: size[24] },
  list: { paddingBottom: size[80] },
  day: { paddingHorizontal: size[16], paddingVertical: size[8], backgroundColor: colors.blueFive },
  divided: { borderTopWidth: 1, borderTopColor: colors.borderColor },
});
