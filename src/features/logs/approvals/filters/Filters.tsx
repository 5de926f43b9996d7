/*
 * Lets the person choose filters in a bottom sheet, with the groups on the left and the options of
 * the open group on the right. Ticks change a draft inside Choice; the list's own filter changes
 * only when Apply hands the draft over. The groups offered come from the store, are narrowed by
 * what is already ticked, and are limited to the people for whom this person may decide.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppDispatch, useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import type { ApprovalFilterType, FilterEntry, FilterObject } from '@/store/types';
import { Button } from '@/ui/kit/buttons/Button';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { OptionList } from '@/ui/kit/filters/OptionList';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { FailedRow } from '@/ui/kit/page/Failed';
import { colors, size } from '@/ui/theme';
import {
  employeeEntry,
  selectHasEmployeePermission,
  selectHasSupervisorPermission,
  selectShownType,
  supervisorEntry,
} from '../regularisationType';
import { getApprovalFilters } from '../service';
import { formatFilter } from './formatFilter';
import { GroupList } from './GroupList';
import { entryName, filterTypes } from './labels';
import { groupsToShow, isChosen, toggle } from './selection';

interface FiltersProps {
  showFilters: boolean;
  /** What is in force. */
  filterObj: FilterObject;
  /**
   * Takes only false, since the sheet can close itself but is opened from outside.
   */
  onFilterOpenClose: (isOpen: false) => void;
  onApplyFilter: (filterObj: FilterObject) => void;
}

/** Narrows the requests by who asks, place, role and vendor. */
export function Filters({ showFilters, onFilterOpenClose, ...choice }: FiltersProps) {
  const translate = useTranslate();
  const close = () => onFilterOpenClose(false);
  return (
    <BottomSlider
      isOpen={showFilters}
      isPotrait
      sliderHeight={0.6}
      hasFields
      hasOwnScroll
      sliderStyles={styles.sheet}
      onClose={close}
      outerPress={close}
      label={translate('fendra_app.team_page.regularisation_approvals.filters')}
    >
      {/* An answer of the list can change whose requests it holds, also while the sheet is open. */}
      <Choice key={JSON.stringify(choice.filterObj)} {...choice} onClose={close} />
    </BottomSlider>
  );
}

/**
 * Gets the draft and not the filter in force, so the groups follow each tick before anything is
 * applied.
 */
function useGroups(appliedFilter: FilterObject) {
  const offered = useAppSelector(({ logs }) => logs.approvalFilters);
  // Keyed by entry id for the lookup below. Both hooks run on every render in the same order, as
  // hooks must.
  const mayDecide: Record<string, boolean> = {
    [employeeEntry.id]: useAppSelector(selectHasEmployeePermission),
    [supervisorEntry.id]: useAppSelector(selectHasSupervisorPermission),
  };
  const { REQUEST_BY: whoAsks = [], ...groups } = groupsToShow(formatFilter(offered), appliedFilter);
  // An entry whose id isn't in mayDecide is dropped too, as its lookup gives undefined. The other
  // groups pass unchanged.
  return { REQUEST_BY: whoAsks.filter(({ id }) => mayDecide[id]), ...groups } as FilterObject;
}

type ChoiceProps = Pick<FiltersProps, 'filterObj' | 'onApplyFilter'> & { onClose: () => void };

function Choice({ filterObj, onApplyFilter, onClose }: ChoiceProps) {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  // Starts from the filter in force. Later changes of filterObj reach it only because the key on
  // Choice mounts it anew.
  const [appliedFilter, setAppliedFilter] = useState(filterObj);
  const [group, setGroup] = useState<ApprovalFilterType>('REQUEST_BY');
  const [searchText, setSearchText] = useState('');
  const groups = useGroups(appliedFilter);
  const isLoading = useIsLoading('logs', 'approvalLogFilters');
  const failure = useErrorOf('logs', 'approvalLogFilters');
  // The kind of requests now listed. A retry loads the filters for this kind, even if the draft
  // has another one ticked.
  const shownType = useAppSelector(selectShownType);

  // The search is emptied with each change of group, or the old text would hide options of the new
  // one.
  const open = (next: ApprovalFilterType) => {
    setGroup(next);
    setSearchText('');
  };
  // Changes the draft only, so Apply is still needed. Who asks can't be left empty, which is why
  // one entry stays.
  const clearAll = () => {
    // The last of those for whom the person may decide are the employees.
    setAppliedFilter({ REQUEST_BY: [groups.REQUEST_BY?.at(-1) ?? employeeEntry] });
    // Clearing removes the chosen vendor, and the sub-vendors depend on it, so an open sub-vendor
    // group gives way to the vendors. The call also empties the search.
    open(group === 'SUB_VENDOR' ? 'VENDOR' : group);
  };
  const isWhoAsks = group === 'REQUEST_BY';
  // An empty search matches every option, because each string includes the empty one. The match is
  // made on the entry's own name, not on the text shown for it.
  const wanted = searchText.trim().toLowerCase();
  // A location with count 3 and name 'North' reads '3 (North)'; without a count the trim leaves
  // '(North)'.
  const textOf = (entry: FilterEntry) =>
    group === 'LOCATION' ? `${entry.count ?? ''} (${entry.name})`.trim() : entryName(entry, translate);
  return (
    <>
      <SheetTitle title={translate('fendra_app.team_page.regularisation_approvals.filters')} onClose={onClose}>
        <TextButton text={translate('fendra_app.team_page.regularisation_approvals.clear_all')} onPress={clearAll} />
      </SheetTitle>
      {failure && !isLoading && (
        <FailedRow error={failure} onRetry={() => void dispatch(getApprovalFilters({ regularisationType: shownType }))} />
      )}
      <View style={styles.columns}>
        <GroupList groups={groups} open={group} hasVendor={!!appliedFilter.VENDOR} isLoading={isLoading} onOpen={open} />
        <View style={styles.options}>
          <OptionList
            placeholder={
              isWhoAsks
                ? undefined
                : `${translate('fendra_app.team_page.regularisation_approvals.search_by')} ${translate(filterTypes[group])}`
            }
            searchedText={searchText}
            onSearch={setSearchText}
            look={isWhoAsks ? 'radio' : 'greenBox'}
            isLoading={isLoading}
            loaderType={isWhoAsks ? 'RADIO' : 'CHECKBOX'}
            options={(groups[group] ?? []).filter(({ name }) => name.toLowerCase().includes(wanted))}
            idOf={({ id }) => id}
            textOf={textOf}
            isTicked={(entry) => isChosen(appliedFilter, group, entry)}
            onPress={(entry) => setAppliedFilter(toggle(appliedFilter, group, entry))}
          />
        </View>
      </View>
      <Button
        title={translate('fendra_app.team_page.regularisation_approvals.apply')}
        onPress={() => onApplyFilter(appliedFilter)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: size[12] },
  columns: { flex: 1, flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.borderColor },
  options: { flex: 1, paddingTop: size[12], paddingLeft: size[12] },
});
