/*
 * Shows a person's leave balances and history, both drawn from a single quota that useQuota reads
 * for empId, where "" is the signed-in person. The rows and the right to apply are derived from
 * that quota, so they change together with it. Opening the page, switching to another employee and
 * pulling the list down load the quota and the sites; a change to leaves repeats the quota alone.
 */
import { useContext, useEffect, useMemo, useState } from 'react';
import { MODULES, useHelpIcon } from '@/features/help';
import { getEmpSiteList } from '@/features/leaveSites';
import { useTranslate } from '@/languages';
import { useReloadAfterChange } from '@/services/changes';
import { useParams } from '@/services/navigation';
import { DeviceContext } from '@/session';
import { useAppDispatch } from '@/store';
import { useRight } from '@/store/selectors';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { Balances } from './balance/Balances';
import { hasDaysLeft } from './balance/balances';
import { CompOffLink } from './balance/CompOffLink';
import { MyHolidaysCard } from './balance/MyHolidaysCard';
import { CancelBanner } from './history/CancelBanner';
import { CancelSheet } from './history/CancelSheet';
import { historyOf, type HistoryRow } from './history/history';
import { HistoryHeader } from './history/HistoryHeader';
import { LeaveLog } from './history/LeaveLog';
import { NoHistory } from './history/NoHistory';
import { useCancel } from './history/useCancel';
import { getLeaveQuota } from './service/quota';
import { useQuota } from './useQuota';

/**
 * Kept outside the component so that an empty list is the same array on each render.
 */
const none: HistoryRow[] = [];

/** Balances and history of the signed-in person, or of the team member it is opened for. */
export default function Leaves() {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const { isConnected } = useContext(DeviceContext);
  const help = useHelpIcon({ page: 'Leaves', module: MODULES.Leaves });
  // empId has to come first, because the default of isFromHome reads it: opened without an
  // employee the page counts as coming from home, with one it does not. A param that is given wins
  // over the default.
  const { empId = '', showLeaveHistory = true, isFromHome = !empId } = useParams<'Leaves'>();
  const hasHolidays = useRight('ZELVORA_BUSINESS_TAVREL:HOLIDAY');

  const { quota, loads } = useQuota(empId);
  const history = useMemo(() => (quota ? historyOf(quota) : none), [quota]);
  const canApply = useMemo(() => !!quota && hasDaysLeft(quota), [quota]);
  const cancel = useCancel(empId);

  const loadQuota = () => dispatch(getLeaveQuota({ empId }));
  // Returns the promise of the quota only. The sites load alongside, and nothing here waits for
  // them.
  const load = () => {
    void dispatch(getEmpSiteList({ empId })); // the form needs them
    return loadQuota();
  };
  // eslint-disable-next-line react-hooks/exhaustive-deps -- only for another employee
  useEffect(() => void load(), [empId]);
  useReloadAfterChange('leaves', loadQuota);

  const [isPulled, setIsPulled] = useState(false);
  // Offline it ends before the flag is set, so no refresh indicator appears. The flag covers pulls
  // only; other loads leave it alone.
  async function refresh() {
    if (!isConnected) return;
    setIsPulled(true);
    await load();
    setIsPulled(false);
  }

  // With showLeaveHistory off, the list gets neither rows nor an empty view, and only the header
  // with the balances remains.
  return (
    <Page title={translate('fendra_app.optional_holiday.leaves_and_holidays')} {...help}>
      <PagedList
        {...loads}
        isRefreshing={isPulled}
        onLoad={load}
        onRefresh={refresh}
        rows={showLeaveHistory ? history : none}
        idOf={({ uuid }) => uuid}
        renderItem={({ item }) => <LeaveLog row={item} onCancel={() => cancel.ask(item)} />}
        empty={showLeaveHistory ? <NoHistory canApply={canApply} /> : undefined}
        header={
          <>
            {isFromHome && hasHolidays && <MyHolidaysCard />}
            {quota && <Balances quota={quota} />}
            {quota && !empId && <CompOffLink />}
            {quota && <HistoryHeader empId={empId} hasHistory={showLeaveHistory} canApply={canApply} />}
          </>
        }
      />
      {cancel.result && <CancelBanner {...cancel.result} />}
      <CancelSheet isOpen={!!cancel.asked} onClose={cancel.close} onContinue={cancel.confirm} />
    </Page>
  );
}
