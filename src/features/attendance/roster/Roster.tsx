/*
 * Shows one's own upcoming shifts in a monthly and a weekly tab. Both tabs render the same
 * `RosterView`, whose `type` decides whether a single day or a whole week is picked and under
 * which key the roster is kept.
 */
import { MODULES, useHelpIcon } from '@/features/help';
import { useTranslate } from '@/languages';
import { Page } from '@/ui/kit/page/Page';
import { Tabs } from '@/ui/kit/tabs/Tabs';
import { icons } from '@/ui/pictures';
import { RosterView } from './RosterView';

/**
 * Spread into both tabs, so they share one pair of pictures.
 */
const pictures = { picture: icons.calendarInactive, openPicture: icons.calendarActive };

function TopTabNavigator() {
  const translate = useTranslate();
  return (
    <Tabs
      look="blue"
      tabs={[
        { key: 'month', label: translate('fendra_app.shifts.monthly'), content: <RosterView type="month" />, ...pictures },
        { key: 'week', label: translate('fendra_app.shifts.weekly'), content: <RosterView type="week" />, ...pictures },
      ]}
    />
  );
}

/** One's own upcoming shifts. */
export default function Roster() {
  const translate = useTranslate();
  const help = useHelpIcon({ page: 'Upcoming Shifts', module: MODULES.Attendance });
  return (
    <Page title={translate('fendra_app.shifts.upcoming_shifts')} {...help}>
      <TopTabNavigator />
    </Page>
  );
}
