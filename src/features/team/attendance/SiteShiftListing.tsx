/*
 * Shows one page for two cases, a whole site or a single shift, told apart by `isSite`. The
 * selected date feeds both the question put to the store and the request that fills it, so a new
 * date reads and loads other figures. The shifts of a site depend on the site alone and load
 * separately. Pulling to refresh reloads both.
 */
import { useCallback, useEffect, useState } from 'react';
import { useToday } from '@/services/dates/useToday';
import { useParams } from '@/services/navigation';
import { useAppDispatch } from '@/store';
import type { Day } from '@/store/types';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { getShiftTiming } from '../formatters/shiftTiming';
import { getEmpTavrelMetrics, metricsOf } from '../service/figures';
import { getShiftList } from '../service/sites';
import { HorizontalDates } from '../shared/HorizontalDates';
import { useAnswer } from '../shared/useAnswer';
import { useFocusLoad } from '../shared/useFocusLoad';
import { MetricTiles } from './MetricTiles';
import { ShiftStatus } from './ShiftStatus';
import { SiteShifts } from './SiteShifts';

/** The attendance figures of a site or of one of its shifts, for a day. */
export default function SiteShiftListing() {
  const dispatch = useAppDispatch();
  const { siteShiftDetails, isSite, dateSelected } = useParams<'SiteShiftMetricsListing'>();
  const { siteId, siteName, shiftName, startTime, endTime, _id: shiftId } = siteShiftDetails;
  const day = useToday();
  // Turns today's date, an empty string or a missing date into undefined, so that today is never
  // stored as a fixed day.
  const unlessToday = (date?: Day | '') => (date && date !== day ? date : undefined);
  /** Missing while the page follows today's date. */
  const [chosenDate, chooseDate] = useState(() => unlessToday(dateSelected));
  // With nothing chosen this moves on with `day`: a page left on 31 May shows 1 June once `day`
  // changes, and `isToday` stays true. A date picked by hand stays put.
  const selectedDate = chosenDate ?? day;
  const isToday = selectedDate === day;
  const place = { siteId, siteName, isSite, shiftId };
  // Must describe the same place and day as the request in `loadMetrics`; otherwise the page would
  // look for an answer other than the one it asked for.
  const metrics = useAnswer('empTavrelMetrics', metricsOf({ ...place, date: selectedDate, isToday }));
  const shifts = useAnswer('shiftList', { siteId });

  // Depends on the single values rather than on `place`, which is a new object at each render and
  // would make a new callback, and so a new load, every time.
  const loadMetrics = useCallback(
    (key?: 'refresh') =>
      void dispatch(getEmpTavrelMetrics({ key, siteId, siteName, isSite, shiftId, date: selectedDate, isToday })),
    [dispatch, siteId, siteName, isSite, shiftId, selectedDate, isToday],
  );
  const loadShifts = useCallback(
    (key?: 'refresh') => {
      // A shift has no list of shifts below it, so for one this does nothing and callers need not
      // check.
      if (isSite) void dispatch(getShiftList({ key, siteId }));
    },
    [dispatch, isSite, siteId],
  );
  // The wrapper calls without a key, so this load is not marked as a refresh.
  useFocusLoad(useCallback(() => loadMetrics(), [loadMetrics]));
  // Runs on opening and when the site changes, not when another date is picked.
  useEffect(() => loadShifts(), [loadShifts]);

  const reload = () => {
    loadShifts('refresh');
    loadMetrics('refresh');
  };
  // Used in the header of a shift; a site shows its name alone.
  const timing = getShiftTiming({ startTime, endTime, formatTo: 'h:mm A' });
  const header = isSite ? (
    <TeamHeader isBack name={siteName} />
  ) : (
    <TeamHeader isBack name={shiftName} isSubHeading subHeading={timing} />
  );
  return (
    <Page header={header}>
      <PageBody isLoading={false} onLoad={reload} onRefresh={reload}>
        <HorizontalDates selectedDate={selectedDate} onDateChange={(date) => chooseDate(unlessToday(date))} isSite={isSite} />
        {!isSite && <ShiftStatus {...siteShiftDetails} isToday={isToday} />}
        <MetricTiles
          siteShiftDetails={siteShiftDetails}
          isSite={isSite}
          isToday={isToday}
          selectedDate={selectedDate}
          metrics={metrics}
          onLoad={loadMetrics}
        />
        {isSite && (
          <SiteShifts shifts={shifts} onLoad={loadShifts} siteName={siteName} isToday={isToday} dateSelected={selectedDate} />
        )}
      </PageBody>
    </Page>
  );
}
