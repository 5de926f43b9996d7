import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslate } from '@/languages';
import { useReloadAfterChange } from '@/services/changes';
import { useToday } from '@/services/dates/useToday';
import { createEvent } from '@/services/events';
import { useParams } from '@/services/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import type { TeamEmployeeRow } from '@/store/types';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { icons } from '@/ui/pictures';
import {
  attendanceOf,
  getEmpAttendanceList,
  getEmpTavrelMetrics,
  metricsOf,
  resetAttendanceSearch,
} from '../service/figures';
import { CallList } from '../shared/CallList';
import { hasFurtherPage, memberId, MemberLoader } from '../shared/memberRows';
import { SearchSlider } from '../shared/SearchSlider';
import { Separator } from '../shared/Separator';
import { loadsOf, useAnswer } from '../shared/useAnswer';
import { useSearch } from '../shared/useSearch';
import { countOf, metricsFor, type Metric } from './metrics';
import { StatusTabs } from './StatusTabs';

/** The people behind a figure of a site or shift. Today has other figures than past days. */
export default function TeamAttendance() {
  const isToday = useParams<'TeamAttendance'>().selectedDate === useToday();
  return <People key={String(isToday)} isToday={isToday} />;
}

function People({ isToday }: { isToday: boolean }) {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const { status, siteShiftDetails, isSite, selectedDate: date } = useParams<'TeamAttendance'>();
  const { siteId, siteName, shiftName = '', _id: shiftId } = siteShiftDetails;
  const place = { siteId, siteName, isSite, shiftId, date };
  const statuses = metricsFor(isToday);
  const [selected, setSelected] = useState(() => statuses.find(({ type }) => type === status) ?? statuses[0]);

  const questionOf = (metric: Metric) => ({
    date,
    updatedPayload: { siteId, status: [metric.status] as const, ...(!isSite && { shiftId }) },
  });
  const question = questionOf(selected);
  const load = (metric: Metric, key?: 'refresh') => void dispatch(getEmpAttendanceList({ ...questionOf(metric), key }));
  const reload = () => {
    load(selected, 'refresh');
    void dispatch(getEmpTavrelMetrics({ ...place, key: 'refresh', isToday }));
  };
  useReloadAfterChange('team', reload);

  const attributes = { Date_selected: date, Site_selected: siteName, ...(!isSite && { Shift_selected: shiftName }) };
  const onOpen = useEffectEvent(() => {
    const name = isSite ? 'ZV_teams_landed_site_employee_list' : 'ZV_teams_landed_shift_employee_list';
    createEvent(name, { ...attributes, Metric_selected: status });
    load(selected);
  });
  useEffect(() => onOpen(), []);
  const onStatusChange = (metric: Metric) => {
    setSelected(metric);
    load(metric);
    const name = isSite ? 'ZV_teams_site_metric_change' : 'ZV_teams_shift_metric_change';
    createEvent(name, { ...attributes, Metric_selected: metric.type });
  };

  const metrics = useAnswer('empTavrelMetrics', metricsOf(place)).value;
  const people = useAnswer('empTavrelList', attendanceOf(question));
  const rows: TeamEmployeeRow[] = people.value ?? [];
  const lastPage = useAppSelector(({ team }) => team.empTavrelListPageNumber ?? 1);

  const search = useSearch({
    search: (searchedText) => void dispatch(getEmpAttendanceList({ ...question, searchedText })),
    reset: () => dispatch(resetAttendanceSearch()),
  });
  const { searchedText } = search;
  const found = useAnswer('empSearchTavrelList', attendanceOf({ ...question, searchedText }));
  return (
    <Page
      header={
        <TeamHeader
          isBack
          name={translate('fendra_app.team_page.team_attendance.employee_list')}
          isSubHeading
          subHeading={isSite ? siteName : `${shiftName} < ${siteName}`}
          isLeftIcon
          leftIcon={icons.searchIcon}
          leftIconLabel={translate('fendra_app.team_page.team_attendance.search_employee_name')}
          onClick={search.open}
        />
      }
    >
      <StatusTabs statuses={statuses} selected={selected.type} metrics={metrics} onPress={onStatusChange} />
      <PagedList
        {...loadsOf(people)}
        rows={rows}
        idOf={memberId}
        renderItem={({ item }) => <CallList item={item} />}
        ItemSeparatorComponent={Separator}
        placeholder={<MemberLoader rows={7} />}
        onLoad={() => load(selected)}
        onRefresh={reload}
        hasMore={hasFurtherPage(countOf(metrics, selected), rows, lastPage)}
        isLoadingMore={useIsLoading('team', 'empTavrelListLoadMore')}
        moreError={useErrorOf('team', 'empTavrelListLoadMore')}
        onMore={() => {
          const next = { key: 'empTavrelListLoadMore', pageNumber: lastPage + 1, isLoadMore: true };
          void dispatch(getEmpAttendanceList({ ...question, ...next }));
        }}
      />
      <SearchSlider
        {...search.slider}
        results={searchedText ? found : undefined}
        idOf={memberId}
        renderRow={(member) => <CallList item={member} isSearchComponent onClose={search.slider.onClose} />}
        onResetSearch={search.clear}
      />
    </Page>
  );
}
