import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View, StyleSheet } from 'react-native';
import { onPressHelpIcon, useHelpIcon } from '@/features/help';
import { useTranslate } from '@/languages';
import { useIsLoading } from '@/store/selectors';
import { SkeletalLoader } from '@/ui/kit/loaders/SkeletalLoader';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { toPayCycle } from '../payCycles';
import { usePayMonth } from '../usePayMonth';
import { usePayslip } from '../usePayslip';
import { LinkRow } from './LinkRow';
import { PayslipCard } from './PayslipCard';

/** The salary's home: the payslip of a month, and links to the tax and the current salary. */
export default function Payroll() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const help = useHelpIcon({});
  const isFocused = useIsFocused();
  const isUserLoading = useIsLoading('user', 'user');
  const [month, setMonth] = usePayMonth();
  const { payslip, clientId, loads, regain } = usePayslip(month);

  // Loads only while in view: the details page above may show another month, and the store holds one at a time.
  const load = useEffectEvent(() => {
    if (isFocused) loads.onLoad();
  });
  useEffect(() => {
    if (!isUserLoading) load();
  }, [isUserLoading, clientId, month]);
  // At the way back, loads the month again if the details page has loaded another one.
  const comeBack = useEffectEvent(() => {
    if (isFocused && !isUserLoading) regain();
  });
  useEffect(() => comeBack(), [isFocused]);

  const viewDetails = () => {
    onPressHelpIcon('Salary');
    navigation.navigate('PayrollDetails', { selectedPaycycle: toPayCycle(month) });
  };
  return (
    <Page title={translate('fendra_app.salary.salary')} {...help} style={styles.page}>
      <PageBody
        isLoading={loads.isLoading}
        isRefreshing={loads.isRefreshing}
        // Shows a failure as a row, so that the links below stay.
        refreshError={isFocused && (loads.error || loads.refreshError)}
        onLoad={loads.onLoad}
        // After a failed first load this starts that load again, whose success also lets the details open.
        onRefresh={loads.error ? loads.onLoad : loads.onRefresh}
        placeholder={<SkeletalLoader type="shiftDetailsCard" />}
        contentStyle={styles.content}
      >
        <PayslipCard payslip={payslip} month={month} onSelect={setMonth} onViewDetails={loads.error ? undefined : viewDetails} />
        <View>
          <LinkRow picture={icons.itComputation} title="IT computation" onPress={() => navigation.navigate('ITComputation')} />
          <LinkRow
            picture={icons.tax}
            title={translate('fendra_app.salary.tax_declaration')}
            onPress={() => navigation.navigate('ITDeclaration')}
          />
          <LinkRow
            picture={icons.currency}
            title={translate('fendra_app.salary.current_salary_details')}
            onPress={() => navigation.navigate('CurrentSalaryRate')}
          />
        </View>
      </PageBody>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.blueFive }, content: { gap: size[12] } });
