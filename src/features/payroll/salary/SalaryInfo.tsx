/*
 * Shows the current salary from what the store holds, and starts the loads that fill it. One
 * payroll load brings both the profile and the salary rate; the bank account comes from the user
 * slice, which a separate request fills. The effects and the page's two callbacks dispatch thunks,
 * the selectors pick up what these leave in the store, and the four blocks get it as props. The
 * state of the payroll loads alone steers the page's loading, error and refresh display.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useHelpIcon } from '@/features/help';
import { useTranslate } from '@/languages';
import { getUserData } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectPayrollClientId } from '@/store/selectors';
import { SkeletalLoader } from '@/ui/kit/loaders/SkeletalLoader';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { useLoads } from '@/ui/kit/page/useLoads';
import { colors, size } from '@/ui/theme';
import { getPayrollProfile } from '../service';
import { BankDetails } from './BankDetails';
import { OtherDetails } from './OtherDetails';
import { ProfileBlock } from './ProfileBlock';
import { SalaryRate } from './SalaryRate';

/** What the person earns now, what is paid for them, and where it goes. */
export default function SalaryInfo() {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const help = useHelpIcon({ page: 'Current salary details' });
  const clientId = useAppSelector(selectPayrollClientId);
  const payrollProfile = useAppSelector(({ payroll }) => payroll.payrollProfile);
  const salaryRate = useAppSelector(({ payroll }) => payroll.salaryRate);
  // Just the first bank account is shown. A person without a list of accounts gives undefined
  // here, which goes on to BankDetails as it is.
  const account = useAppSelector(({ user }) => user.userData.bankDetails?.[0]);
  // Both names are keys of getPayrollProfile. A dispatch without a key runs under the first, and
  // onRefresh has to pass the second exactly as spelled here, or isRefreshing wouldn't follow it.
  const { isLoading, error, isRefreshing } = useLoads('payroll', { first: 'payrollProfile', refresh: 'payloadProfileRefresh' });

  // The bank account and the organisation's name stand in the person's own record.
  useEffect(() => {
    void dispatch(getUserData());
  }, [dispatch]);
  // Runs again when the client id changes, since profile and rate are asked for by client.
  useEffect(() => {
    void dispatch(getPayrollProfile({ clientId }));
  }, [dispatch, clientId]);

  return (
    <Page title={translate('fendra_app.current_salary_details.current_salary_details')} {...help} style={styles.page}>
      <PageBody
        isLoading={isLoading}
        error={error}
        isRefreshing={isRefreshing}
        onLoad={() => void dispatch(getPayrollProfile({ clientId }))}
        onRefresh={() => void dispatch(getPayrollProfile({ clientId, key: 'payloadProfileRefresh' }))}
        placeholder={<SkeletalLoader type="shiftDetailsCard" />}
        contentStyle={styles.content}
      >
        <ProfileBlock profile={payrollProfile} salaryRate={salaryRate} />
        <SalaryRate salaryRate={salaryRate} />
        <OtherDetails profile={payrollProfile} />
        <BankDetails account={account} />
      </PageBody>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.blueFive }, content: { gap: size[12] } });
