/*
 * Asks for a single date in a sheet that rises from the bottom, with a title row above the
 * calendar. The owner holds both the open state and the chosen date: this component keeps no state
 * and reports through two callbacks. The close button, the back key and a tap beside the sheet all
 * take the same path, while a chosen date goes straight to the owner.
 */
import type { ConfigType, Dayjs } from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Vector, vectors } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import { SmallPressable } from '../buttons/SmallPressable';
import { CustomCalendar } from '../calendar/CustomCalendar';
import { BottomSlider } from './BottomSlider';

interface CalendarModalProps {
  /**
   * Serves as the visible title and as the name a screen reader gives the sheet.
   */
  label?: string;
  showSelectDate: boolean;
  /**
   * Called here with false only; opening is up to the owner.
   */
  setShowSelectDate: (isShown: boolean) => void;
  selectedDateValue?: ConfigType;
  /** Choosing a date doesn't close the sheet. */
  onDateSelect: (choice: { date: Dayjs }) => void;
  disablePastDateFrom?: ConfigType;
  disableFutureDateFrom?: ConfigType;
}

export function CalendarModal({
  label,
  showSelectDate,
  setShowSelectDate,
  selectedDateValue,
  onDateSelect,
  disablePastDateFrom,
  disableFutureDateFrom,
}: CalendarModalProps) {
  // The sheet below gets `sliderHeight` 0, which gives it a minimum height of 0: it is as high as
  // the calendar needs, and scrolls once the window is full.
  const translate = useTranslate();
  const close = () => setShowSelectDate(false);
  // `getMonth` counts from 0 and the calendar is given months from 1, so January goes in as 0 + 1
  // = 1. Today's month is passed even when the selected date lies in another one.
  const today = new Date();
  return (
    <BottomSlider
      isOpen={showSelectDate}
      isPotrait
      sliderHeight={0}
      onClose={close}
      outerPress={close}
      sliderStyles={styles.sheet}
      label={label}
    >
      <View style={styles.content}>
        <View style={styles.titleRow}>
          <Text accessibilityRole="header" style={styles.title}>
            {label}
          </Text>
          <SmallPressable
            accessibilityRole="button"
            accessibilityLabel={translate('fendra_app.helpAndSupport.close')}
            onPress={close}
          >
            <Vector shapes={vectors.close} size={20} color={colors.blackEleven} />
          </SmallPressable>
        </View>
        <CustomCalendar
          selectedDateValue={selectedDateValue}
          isSelectRange={false}
          monthToShow={today.getMonth() + 1}
          yearToShow={today.getFullYear()}
          onSelect={onDateSelect}
          isUpperCaseMonthName={false}
          disablePastDateFrom={disablePastDateFrom}
          disableFutureDateFrom={disableFutureDateFrom}
          calendarContainerStyle={styles.calendar}
        />
      </View>
    </BottomSlider>
  );
}

/**
 * `BottomSlider` applies these corners after its own, so they replace its larger radius. In the
 * title, `flexShrink` makes a long text wrap instead of pushing the close button out of the row.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: size[10], borderTopRightRadius: size[10] },
  content: { alignItems: 'center' },
  titleRow: { width: '100%', flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: {
    flexShrink: 1,
    color: colors.blackEleven,
    ...font.interBold,
    fontSize: size[18],
    lineHeight: size[38],
  },
  calendar: { position: 'relative', backgroundColor: 'white', width: size[320], elevation: 0 },
});
