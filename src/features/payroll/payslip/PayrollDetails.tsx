/*
 * Holds the chosen month and shows that month's payslip under a row for picking another. A choice
 * sets the month, usePayslip follows it, and the effect then starts a load, whose state is spread
 * into the page body. A payslip without a salary counts as empty, and the details are keyed by the
 * payslip's id, so another payslip mounts them anew.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { useParams } from '@/services/navigation';
import { Error } from '@/ui/kit/feedback/Error';
import { SkeletalLoader } from '@/ui/kit/loaders/SkeletalLoader';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { colors, size } from '@/ui/theme';
import { getLast24Months, toPayCycle } from '../payCycles';
import { PeriodRow } from '../PeriodRow';
import { usePayMonth } from '../usePayMonth';
import { usePayslip } from '../usePayslip';
import { PayslipView } from './PayslipView';

/** The payslip of a month, line by line. */
export default function PayrollDetails() {
  const translate = useTranslate();
  const { selectedPaycycle } = useParams<'PayrollDetails'>();
  // Starts from the month that the route brings, or from undefined when the page was opened
  // without one.
  const [month, setMonth] = usePayMonth(selectedPaycycle?.value);
  const { payslip, clientId, loads } = usePayslip(month);
  // Lets the effect call the current onLoad without depending on it. As a dependency, a function
  // made anew on each render would load again each time.
  const load = useEffectEvent(loads.onLoad);
  // Loads on mount and whenever the client or the month changes. The month is compared by
  // reference, so a new object for the same month loads again too.
  useEffect(() => load(), [clientId, month]);
  return (
    <Page title={translate('fendra_app.payslip.payslip')} style={styles.page}>
      <PageBody
        {...loads}
        // After a successful refresh the failure of the first load no longer counts.
        error={!payslip.salary && loads.error}
        header={
          <PeriodRow
            title={translate('fendra_app.payslip.select_month')}
            hint={translate('fendra_app.payslip.to_view_other_payslip')}
            periods={getLast24Months()}
            selected={toPayCycle(month)}
            onSelect={({ value }) => setMonth(value)}
          />
        }
        placeholder={<SkeletalLoader type="shiftDetailsCard" />}
        isEmpty={!payslip.salary}
        empty={<Error />}
        contentStyle={styles.content}
      >
        {payslip.salary && <PayslipView key={payslip._id} payslip={payslip} salary={payslip.salary} month={month} />}
      </PageBody>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.blueFive }, content: { paddingTop: size[12] } });
