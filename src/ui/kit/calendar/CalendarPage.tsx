/*
 * Lays out a title with a cross, a scrolling middle for the calendar, and a bar with one button to
 * go on. It keeps no date itself: the calendar passed as `children` reports to the owner, which
 * holds the choice.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, size } from '@/ui/theme';
import { Button } from '../buttons/Button';
import { SheetTitle } from '../overlays/SheetTitle';
import { RevealingScroll } from '../page/RevealingScroll';

/**
 * Neither callback is given a date, so the owner must have the current choice at hand when
 * `onContinue` runs. The button is not disabled here while nothing is chosen, so the owner has to
 * cope with that case too.
 */
interface CalendarPageProps {
  onClose: () => void;
  onContinue: () => void;
  /** The calendar. */
  children: ReactNode;
}

/** A page, or a layer over one, on which a date or a period is chosen. */
export function CalendarPage({ onClose, onContinue, children }: CalendarPageProps) {
  const translate = useTranslate();
  return (
    <View style={styles.page}>
      <View style={styles.title}>
        <SheetTitle title={translate('fendra_app.leaves.applyforleave.calendar_view')} onClose={onClose} />
      </View>
      <RevealingScroll contentContainerStyle={styles.calendar}>{children}</RevealingScroll>
      <View style={styles.bar}>
        <Button title={translate('fendra_app.tavrel_and_shifts.continue')} onPress={onContinue} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  title: { minHeight: size[56], justifyContent: 'center', paddingHorizontal: size[16] },
  calendar: { paddingVertical: size[8] },
  bar: { padding: size[16], borderTopWidth: 1, borderTopColor: colors.borderColor },
});
