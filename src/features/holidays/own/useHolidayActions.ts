/*
 * Decides what follows a press on an optional holiday. Applying and viewing open another page with
 * the record, while cancelling sends the change at once and waits for its outcome. Two flags tell
 * the page what to show meanwhile: a refusal, which stays until closeRefusal, and a running
 * cancellation.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { readDate, toDay } from '@/services/dates';
import { createEvent } from '@/services/events';
import type { HolidayRecord } from '@/store/types';
import { tellFailure } from '@/ui/kit/overlays/tellFailure';
import { cancelAppliedLeave } from '../service';

const HolidayType = 'OPTIONAL';

/** What a person can do with an optional holiday. */
export function useHolidayActions(balance: number) {
  const navigation = useNavigation();
  const [isRefused, setIsRefused] = useState(false);
  const [isCancelling, setIsCancelling] = useState(false);

  function onApply(holidayData: HolidayRecord) {
    if (balance > 0 && holidayData.startDate) {
      createEvent('ZV_tavrel_applied_optionalholiday', { HolidayType });
      navigation.navigate('OptionalLeaveApply', { holidayData, buttonText: 'apply' });
    } else {
      createEvent('ZV_tavrel_optionalholiday_error', { HolidayType, ErrorDetails: 'No holiday balance left' });
      setIsRefused(true);
    }
  }

  function onView(holidayData: HolidayRecord) {
    // The page opens for an application that names its site; without one the press does nothing
    // and no event is sent.
    if (!holidayData.appliedHolidays?.[0]?.siteId) return;
    createEvent('ZV_tavrel_view_optionalholiday_applied', { HolidayType, HolidayStatus: 'REJECTED' });
    navigation.navigate('ReApplyOptionalLeave', { holidayData });
  }

  async function onCancel({ _id, startDate, appliedHolidays: [application] = [] }: HolidayRecord) {
    // The application's own date goes before the holiday's.
    const date = readDate(application?.holidayDate ?? startDate);
    if (!application || !date) return;
    setIsCancelling(true);
    const outcome = await cancelAppliedLeave(_id, application.siteId ?? '', toDay(date));
    // A failed request comes back as an outcome with an error, so the flag is cleared after
    // failures too.
    setIsCancelling(false);
    if ('error' in outcome) tellFailure(outcome.error);
  }

  return { ofHoliday: { onApply, onView, onCancel }, isCancelling, isRefused, closeRefusal: () => setIsRefused(false) };
}
