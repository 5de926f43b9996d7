/*
 * Lays out one payslip: a heading with the month, the paid days, the table of amounts and a
 * download button. It fetches nothing for display; only a press on the button calls the service.
 * The button gets its handler only if the payslip has an id and its file is released.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import type { Payslip, PayslipSalary } from '@/store/types';
import { DownloadButton } from '@/ui/kit/buttons/DownloadButton';
import { Heading } from '@/ui/kit/page/Heading';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { firstDayOf, type PayMonth } from '../payCycles';
import { downloadPayslip } from '../service';
import { SalaryRate } from './SalaryRate';

/**
 * The salary comes apart from the payslip, where it is optional. The caller has checked it, so the
 * table can rely on it.
 */
interface PayslipViewProps {
  payslip: Payslip;
  salary: PayslipSalary;
  month: PayMonth;
}

export function PayslipView({ payslip: { _id, payslipURI, musterRoll }, salary, month }: PayslipViewProps) {
  const translate = useTranslate();
  // Serves only to name the month: for February 2027 it gives "Feb" on the button and "February
  // 2027" in the heading.
  const firstDay = firstDayOf(month);
  // The three words are joined in this order in every language.
  const download = [
    translate('fendra_app.payslip.download'),
    firstDay.format('MMM'),
    translate('fendra_app.payslip.payslip'),
  ].join(' ');
  // Paid days read 0 when there is no muster roll or it has no TPD.
  return (
    <View style={styles.card}>
      <Heading
        picture={icons.blueBag}
        title={`${firstDay.format('MMMM YYYY')} ${translate('fendra_app.payslip.date_payslip').trimStart()}`}
      />
      <View>
        <Text style={texts.small}>{translate('fendra_app.payslip.total_paid_days')}</Text>
        <Text style={texts.label}>
          {`${musterRoll?.TPD ?? 0} ${translate('fendra_app.team_page.regularisation_approvals.days')}`}
        </Text>
      </View>
      <SalaryRate salary={salary} />
      <DownloadButton
        title={download}
        onDownload={_id && payslipURI?.status === 'RELEASED' ? () => downloadPayslip(_id) : undefined}
        color={colors.primaryBlue}
        disabledColor={colors.grey}
        disabledTitleColor={colors.white}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: size[16], padding: size[16], backgroundColor: colors.white },
});
