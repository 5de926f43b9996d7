/*
 * Lays the attendance page out as a weekly and a monthly tab, each with a `LogsView` for the same
 * employee. The employee comes from the route and is also the key of `Tabs`, so another `empId`
 * mounts the tabs anew instead of carrying state from one person to the next. The organisation's
 * configuration is requested from here, once for both tabs.
 */
import { useEffect } from 'react';
import { MODULES, useHelpIcon } from '@/features/help';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { useParams } from '@/services/navigation';
import { getOrgConfig } from '@/services/user';
import { useAppDispatch } from '@/store';
import { Page } from '@/ui/kit/page/Page';
import { Tabs } from '@/ui/kit/tabs/Tabs';
import { icons } from '@/ui/pictures';
import { LogsView } from './tab/LogsView';

const pictures = { picture: icons.calendarInactive, openPicture: icons.calendarActive };

/** The attendance of the signed-in person, or of the team member it is opened for. */
export default function Logs() {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const help = useHelpIcon({ page: 'Attendance Logs', module: MODULES.Attendance });
  const { empId = '' } = useParams<'Logs'>();
  // `void` drops what the dispatch returns, because React accepts nothing but a cleanup function
  // from an effect.
  useEffect(() => void dispatch(getOrgConfig()), [dispatch]);
  return (
    <Page title={translate('fendra_app.tavrel_and_shifts.not_assigned.attendance_logs')} {...help}>
      <Tabs
        key={empId}
        look="blue"
        onPress={(key) => key === 'month' && createEvent('ZV_tavrel_Monthlyview')}
        tabs={[
          {
            key: 'week',
            label: translate('fendra_app.attendance_logs.weekly.weekly'),
            content: <LogsView type="week" empId={empId} />,
            ...pictures,
          },
          {
            key: 'month',
            label: translate('fendra_app.attendance_logs.weekly.monthly'),
            content: <LogsView type="month" empId={empId} />,
            ...pictures,
          },
        ]}
      />
    </Page>
  );
}
