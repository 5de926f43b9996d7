/*
 * Shows what a month paid beside a dropdown of months, with the payslip buttons beneath. The
 * parent holds the month: a choice leaves through onSelect and comes back as the month prop, whose
 * label keys the dropdown, so that it mounts again with the new default. The release status
 * decides whether the buttons get a payslip id, and it is also needed for the strip about last
 * month's payslip.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useTranslate } from '@/languages';
import type { Payslip } from '@/store/types';
import { Dropdown } from '@/ui/kit/fields/Dropdown';
import { texts } from '@/ui/kit/page/texts';
import { colors, columnWidth, font, size } from '@/ui/theme';
import { InfoStrip } from '../InfoStrip';
import { inRupees } from '../inRupees';
import { getLast24Months, getLastMonth, periodOf, toPayCycle, type PayMonth } from '../payCycles';
import { PayslipButtons } from './PayslipButtons';

interface PayslipCardProps {
  payslip: Payslip;
  month: PayMonth;
  onSelect: (month: PayMonth) => void;
  /** Absent when the payslip couldn't be loaded. */
  onViewDetails?: () => void;
}

/** The pay of a month, with buttons to view and to save its payslip. */
export function PayslipCard({ payslip, month, onSelect, onViewDetails }: PayslipCardProps) {
  const translate = useTranslate();
  const { width } = useWindowDimensions();
  // Undefined while there is no salary. The line below turns it into a boolean with !!, because a
  // bare 0 would be rendered as text outside a Text, which React Native refuses.
  const totalPayout = payslip.salary?.totalPayout;
  // A missing payslipURI counts as not released, and the buttons then get no id. The strip also
  // needs the month to be the last one: in January 2027 only 2026-12 qualifies.
  const isReleased = payslip.payslipURI?.status === 'RELEASED';
  const selected = toPayCycle(month);
  const title = translate('fendra_app.salary.payslip');
  return (
    <View style={styles.card}>
      {isReleased && periodOf(month) === periodOf(getLastMonth()) && (
        <InfoStrip text={translate('fendra_app.salary.payslip_for')} />
      )}
      <View style={styles.row}>
        <View style={styles.words}>
          <Text accessibilityRole="header" style={texts.title}>
            {title}
          </Text>
          {!!totalPayout && (
            <Text style={texts.body}>
              {`${translate('fendra_app.salary.salary')} -`}
              <Text style={font.interBold}>{` ${inRupees(totalPayout)}`}</Text>
            </Text>
          )}
        </View>
        <Dropdown
          key={selected.label}
          data={getLast24Months()}
          defaultValue={selected}
          onSelect={({ value }) => onSelect(value)}
          accessibilityLabel={title}
          buttonStyle={{ width: Math.min(width, columnWidth) / 2 }}
        />
      </View>
      <PayslipButtons key={payslip._id} payslipId={isReleased ? payslip._id : undefined} onViewDetails={onViewDetails} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: size[16], padding: size[16], backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: size[8] },
  words: { flex: 1, gap: size[4] },
});
