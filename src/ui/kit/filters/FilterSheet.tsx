/*
 * Lays out a filter in a bottom sheet: title, tabs, the open tab's content, and a footer to cancel
 * or apply. The outer component handles opening and height, and hands the rest to the body inside
 * the slider. Nothing chosen is kept here; tabs, choice and open state come from the owner, and
 * each press goes back to it through a callback.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { Button } from '../buttons/Button';
import { TextButton } from '../buttons/TextButton';
import { BottomSlider } from '../overlays/BottomSlider';
import { useKeyboardHeight } from '../overlays/useKeyboardHeight';
import { texts } from '../page/texts';
import { TabRow, type Tab } from '../tabs/TabRow';

interface FilterSheetProps<Key extends string> {
  isOpen: boolean;
  /** A fraction of the window's height; the second counts while the keyboard is there. */
  height: number;
  /**
   * Falls back to height, so a sheet without it keeps its size when the keyboard appears.
   */
  heightWithKeyboard?: number;
  tabs: readonly Tab<Key>[];
  openTab: Key;
  /** Called for the open tab too. */
  onPressTab: (key: Key) => void;
  /** Without it there is nothing to clear. */
  onClear?: () => void;
  /**
   * Disables only the apply button; cancelling and clearing stay possible.
   */
  canApply: boolean;
  /**
   * Applying doesn't shut the sheet by itself. The owner has to set isOpen to false, here as in
   * onClose.
   */
  onApply: () => void;
  /** Runs for "Cancel", a tap beside the sheet and the system's back key. */
  onClose: () => void;
  /** Below the open tab. */
  children: ReactNode;
}

/** The frame of a filter with tabs. Its owner keeps the choice, and puts it into force when it's applied. */
export function FilterSheet<Key extends string>({ isOpen, height, heightWithKeyboard = height, onClose, ...body }: FilterSheetProps<Key>) {
  const translate = useTranslate();
  // Any height above 0 counts as an open keyboard. With 0.6 and 0.9 as the two fractions, the
  // sheet goes from 0.6 to 0.9 of the window when it appears.
  const keyboard = useKeyboardHeight();
  return (
    <BottomSlider
      isOpen={isOpen}
      isPotrait
      sliderHeight={keyboard > 0 ? heightWithKeyboard : height}
      hasFields
      hasOwnScroll
      onClose={onClose}
      outerPress={onClose}
      label={translate('fendra_app.team_page.leave_approval.filter')}
    >
      <Body {...body} onClose={onClose} />
    </BottomSlider>
  );
}

/**
 * The slider alone needs the props left out here. onClose stays because the cancel button uses it
 * too, which is why it is passed on separately from the rest.
 */
type BodyProps<Key extends string> = Omit<FilterSheetProps<Key>, 'isOpen' | 'height' | 'heightWithKeyboard'>;

function Body<Key extends string>({ tabs, openTab, onPressTab, onClear, canApply, onApply, onClose, children }: BodyProps<Key>) {
  const translate = useTranslate();
  return (
    <>
      <Image source={icons.rectangleBar} style={styles.bar} resizeMode="contain" />
      <View style={styles.titleRow}>
        <Text accessibilityRole="header" style={texts.title}>
          {translate('fendra_app.team_page.leave_approval.filter')}
        </Text>
        {onClear && (
          <TextButton text={translate('fendra_app.team_page.leave_approval.clear_all')} onPress={onClear} />
        )}
      </View>
      <TabRow tabs={tabs} open={openTab} onPress={onPressTab} />
      <View style={styles.content}>{children}</View>
      <View style={styles.footer}>
        <TextButton text={translate('fendra_app.team_page.leave_approval.cancel')} onPress={onClose} style={styles.cancel} />
        <View style={styles.apply}>
          <Button title={translate('fendra_app.team_page.leave_approval.apply')} disabled={!canApply} onPress={onApply} />
        </View>
      </View>
    </>
  );
}

/**
 * The content takes the height that the other parts leave, which keeps the footer at the bottom
 * however short the open tab is.
 */
const styles = StyleSheet.create({
  bar: { alignSelf: 'center', width: size[48], height: size[4], marginBottom: size[8] },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: size[40] },
  content: { flex: 1, paddingTop: size[12] },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[16],
    paddingTop: size[10],
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
  },
  cancel: { flexShrink: 1, minWidth: '25%', alignItems: 'center' },
  apply: { flexGrow: 1, flexShrink: 1 },
});
