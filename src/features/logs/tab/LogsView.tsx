/*
 * Joins the parts of one logs tab: useLogs supplies the period and its data, useSheet the
 * correction of single logs, and both meet in the refresh that the sheet asks for after a change.
 * A failed load replaces the whole page with a retry notice. Otherwise the period bar stands above
 * a scrolling page, with the sheet and the period picker laid over it on demand.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { createEvent } from '@/services/events';
import { useAppSelector } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import type { Tenure } from '@/store/types';
import { Calendar } from '@/ui/kit/calendar/Calendar';
import { PullToRefresh } from '@/ui/kit/lists/PullToRefresh';
import { PageLayer } from '@/ui/kit/overlays/PageLayer';
import { colors, size } from '@/ui/theme';
import { DayList } from '../days/DayList';
import { DateSelection } from '../picker/DateSelection';
import { addNewLog, editLogs } from '../sheet/sheet';
import { RegularisationSheet } from '../sheet/RegularisationSheet';
import { useSheet } from '../sheet/useSheet';
import { LogsError } from './LogsError';
import { MonthCounters } from './MonthCounters';
import { PeriodBar } from './PeriodBar';
import { useFreshLogs } from './useFreshLogs';
import { useLogs } from './useLogs';

interface LogsViewProps {
  type: Tenure;
  /** A team member; the signed-in person when empty. */
  empId: string;
}

/** One tab of the logs: a week day by day with the sheet that corrects it, or a month's counts. */
export function LogsView({ type, empId }: LogsViewProps) {
  const isWeek = type === 'week';
  const logs = useLogs(type, empId);
  const { period, sectionData } = logs;
  const [isPicking, setIsPicking] = useState(false);
  // Called for a month as well, since hooks must run in the same order on every draw; the sheet
  // itself is drawn for a week only.
  const sheet = useSheet({ empId, siteLogs: logs.siteLogs, onRefresh: () => logs.refresh('refreshLogs') });
  // Either setting can allow corrections, but the hierarchical view counts only for a team member.
  // With an empty empId and only that view enabled, the result is false. Boolean is needed because
  // the expression could otherwise yield the empty string.
  const canRegularise = useAppSelector((state) => {
    const { isEmpRegularisationEnabled, isHierarchicalViewEnabled } = selectOrgConfig(state);
    return Boolean(isEmpRegularisationEnabled || (empId && isHierarchicalViewEnabled));
  });
  // Has to stay above the early return for failures, or the number of hooks would change between
  // draws.
  useFreshLogs(logs, sheet);

  const move = (step: 1 | -1) => {
    // The event is recorded only when the step was really taken, as logs.step reports.
    if (logs.step(step)) createEvent(isWeek ? 'ZV_tavrel_Changesweekrange' : 'ZV_tavrel_Changesmonth');
  };

  // The sheet and the picker go from the screen too, but their state lives in this component and
  // outlasts the notice. The retry repeats the kind of load that failed: 'refreshLogs' after a
  // failed refresh, otherwise 'logs'.
  if (logs.error || logs.refreshError) {
    return (
      <LogsError
        failure={logs.error || logs.refreshError}
        onRetry={() => logs.refresh(logs.refreshError ? 'refreshLogs' : 'logs')}
      />
    );
  }
  // Shared by both calendars, which differ in the month they open on. A week made from a day in
  // February but starting on 30 January has period.month 2, while its calendar takes the month of
  // startDate: 0 + 1 = 1, as dayjs counts months from 0.
  const calendar = { showNewUI: true, datesWithStatus: sectionData };
  return (
    <View style={styles.page}>
      <PeriodBar period={period} type={type} onStep={move} onPick={() => setIsPicking(true)} />
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh refreshing={logs.isRefreshing} onRefresh={() => logs.refresh('refreshLogs')} />}
      >
        {isWeek ? (
          <>
            <DayList
              sections={sectionData}
              isLoading={logs.isLoading}
              canRegularise={canRegularise}
              onEdit={(group) => sheet.open(editLogs(group))}
              onAddNewLog={(day) => {
                // The day comes from the list and becomes the new log's selectedDate; addNewLog
                // starts from an empty sheet, so nothing of an earlier correction is carried over.
                createEvent('ZV_tavrel_Addnewlog');
                sheet.open(addNewLog(day));
              }}
            />
            <Calendar
              {...calendar}
              collapse
              selectedDateRange={[period.startDate, period.endDate]}
              // The week can reach into the month that is stored with it.
              monthToShow={period.startDate.month() + 1}
              yearToShow={period.startDate.year()}
            />
          </>
        ) : (
          <>
            <MonthCounters counts={logs.logsByStatus} isLoading={logs.isLoading} />
            <Calendar {...calendar} monthToShow={period.month} yearToShow={period.year} />
          </>
        )}
      </ScrollView>
      {isWeek && <RegularisationSheet sheet={sheet} />}
      {isPicking && (
        <PageLayer onBack={() => setIsPicking(false)}>
          <DateSelection
            startDate={period.startDate}
            endDate={period.endDate}
            isEnableSelect={isWeek}
            empId={empId}
            onClose={() => setIsPicking(false)}
          />
        </PageLayer>
      )}
    </View>
  );
}

/**
 * flexGrow lets short content still fill the height of the scroll view.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingBottom: size[24] },
});
