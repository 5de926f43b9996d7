/*
 * Draws the page with the holidays of the current year, with a tab for each group that the store
 * holds. Loads are dispatched to the store and their results read back from its holidays slice;
 * the group of the open tab then becomes the rows of a paged list. A load is dispatched on mount,
 * when the year changes and after a reported change. The actions hook gets the balance and
 * supplies the handlers of the rows, the refusal notice and the cancelling loader.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { needEmpSiteList } from '@/features/leaveSites';
import { useTranslate } from '@/languages';
import { useReloadAfterChange } from '@/services/changes';
import { useToday } from '@/services/dates/useToday';
import { createEvent } from '@/services/events';
import { useAppDispatch, useAppSelector } from '@/store';
import type { HolidayKind } from '@/store/types';
import { ActivityLoader } from '@/ui/kit/loaders/ActivityLoader';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { Empty } from '@/ui/kit/page/Empty';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { texts } from '@/ui/kit/page/texts';
import { useLoads } from '@/ui/kit/page/useLoads';
import { TabRow } from '@/ui/kit/tabs/TabRow';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { HolidayItem } from './own/HolidayItem';
import { NoLeaveItem } from './own/NoLeaveItem';
import { withMonths } from './own/tabs';
import { useHolidayActions } from './own/useHolidayActions';
import { getOptionalHolidays, retryOptionalHolidays } from './service';

/**
 * Typed by literal keys, so a new HolidayKind without an entry here fails to compile where the
 * tabs look up their label.
 */
const tabNames = {
  OPTIONAL: 'fendra_app.optional_holiday.optional',
  REGIONAL: 'fendra_app.optional_holiday.regional',
  PUBLIC: 'fendra_app.optional_holiday.public',
} as const;

const tellView = (HolidayType: HolidayKind) => createEvent('ZV_tavrel_views_MyHolidays_type', { HolidayType });

const placeholders = Array.from({ length: 4 });

/** The holidays of the year, and one's applications for the optional ones. */
export default function OptionalHoliday() {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  // The first four characters of today's date. Midnight within a year leaves this string equal,
  // while "2025" turning into "2026" runs the load effect below again.
  const year = useToday().slice(0, 4);
  const { holidayData, holidayBalance, totalOptionalHolidays } = useAppSelector(({ holidays }) => holidays);
  const loads = useLoads('holidays', { first: 'holidays', refresh: 'refresh' });
  // Empty while loading or after an error, even if the store still holds earlier data, so the tab
  // row goes and withMonths gets undefined.
  const tabs = loads.isLoading || loads.error ? [] : holidayData;
  const [kind, setKind] = useState<HolidayKind>('OPTIONAL');
  const holidays = tabs.find(({ holidayName }) => holidayName === kind)?.holidays;
  // Depends on the group itself and not on tabs, which can be a fresh empty array in each render.
  // A kind that the answer lacks gives undefined here.
  const rows = useMemo(() => withMonths(holidays), [holidays]);
  const actions = useHolidayActions(holidayBalance);
  const isOptionalTab = kind === 'OPTIONAL';
  // With 3 left of 5 it reads "3/5", both in the list's header and in the refusal notice.
  const balance = `${holidayBalance}/${totalOptionalHolidays}`;

  const load = () => void dispatch(getOptionalHolidays());
  // Handed to the list only under the OPTIONAL tab, so the others can't be pulled to refresh; a
  // change reloads the data under whichever tab is open.
  const reload = () => void dispatch(getOptionalHolidays('refresh'));
  useEffect(() => {
    dispatch(needEmpSiteList()); // the form needs them
    // The page opens on OPTIONAL without a press, so this first view is reported here; later ones
    // are reported by the tab row.
    tellView('OPTIONAL');
  }, [dispatch]);
  useEffect(() => void dispatch(getOptionalHolidays()), [dispatch, year]);
  useReloadAfterChange('holidays', reload);
  // useCallback is needed: with a new function in each render the focus effect would run again
  // after each render, not just when the page gains focus.
  useFocusEffect(useCallback(() => dispatch(retryOptionalHolidays()), [dispatch]));

  return (
    <Page title={translate('fendra_app.optional_holiday.my_holidays')}>
      {tabs.length > 0 && (
        <TabRow
          tabs={tabs.map(({ holidayName }) => ({ key: holidayName, label: translate(tabNames[holidayName]) }))}
          open={kind}
          onPress={(next) => {
            tellView(next);
            setKind(next);
          }}
        />
      )}
      <PagedList
        {...loads}
        onLoad={load}
        onRefresh={isOptionalTab ? reload : undefined}
        rows={rows}
        idOf={({ holiday }) => holiday._id}
        renderItem={({ item }) => <HolidayItem {...item} {...actions.ofHoliday} />}
        header={
          rows.length > 0 ? (
            <View style={styles.year}>
              <Text style={texts.label}>{`Year-${year}`}</Text>
              {isOptionalTab && (
                <Text style={texts.label}>
                  {`${translate('fendra_app.optional_holiday.balance_left')} `}
                  <Text style={styles.balance}>{balance}</Text>
                </Text>
              )}
            </View>
          ) : undefined
        }
        placeholder={<LoaderCard loaderArray={placeholders} containerStyle={styles.placeholder} barStyle={styles.bar} />}
        empty={
          <Empty
            picture={icons.noHolidays}
            text={translate('fendra_app.optional_holiday.no_optional_holiday')}
            color={colors.negativeDark500}
          />
        }
      />
      <NoLeaveItem isOpen={actions.isRefused} balance={balance} onClose={actions.closeRefusal} />
      <ActivityLoader isLoading={actions.isCancelling} />
    </Page>
  );
}

const styles = StyleSheet.create({
  year: { flexDirection: 'row', justifyContent: 'space-between', gap: size[12], padding: size[16], paddingBottom: 0 },
  balance: { color: colors.primaryBlue },
  placeholder: { padding: size[16] },
  bar: { height: size[72] },
});
