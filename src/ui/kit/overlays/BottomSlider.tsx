import { useContext, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { colors, columnWidth, deviceWidth, size } from '@/ui/theme';
import { RevealingScroll } from '../page/RevealingScroll';
import { Overlay } from './Overlay';
import { useKeyboardHeight } from './useKeyboardHeight';

interface BottomSliderProps {
  isOpen?: boolean;
  children?: ReactNode;
  /** Runs for the system's back key. */
  onClose?: () => void;
  outerPress?: () => void;
  isPotrait?: boolean;
  /** A fraction of the window's height; counts in portrait only. */
  sliderHeight?: number;
  sliderStyles?: StyleProp<ViewStyle>;
  sliderBackgroundStyles?: StyleProp<ViewStyle>;
  /** The sheet holds fields. It then moves up with the keyboard, and shrinks where it no longer fits. */
  hasFields?: boolean;
  /** A part of the content scrolls by itself. Otherwise the whole content scrolls when the sheet is too low for it. */
  hasOwnScroll?: boolean;
  /** What a screen reader calls the sheet. */
  label?: string;
}

export function BottomSlider({
  isOpen = false,
  children,
  onClose,
  outerPress,
  isPotrait = false,
  sliderHeight = 0.5,
  sliderStyles,
  sliderBackgroundStyles,
  hasFields = false,
  hasOwnScroll = false,
  label,
}: BottomSliderProps) {
  const window = useWindowDimensions();
  const insets = useContext(SafeAreaInsetsContext);
  const keyboard = useKeyboardHeight();
  const top = insets?.top ?? 0;
  const height = isPotrait ? window.height * sliderHeight : window.height - top;
  const sheet = isPotrait ? [styles.portrait, { paddingBottom: size[16] + (insets?.bottom ?? 0) }] : styles.landscape;
  return (
    <Overlay
      isOpen={isOpen}
      onBack={onClose}
      outerPress={outerPress}
      label={label}
      slideFrom={height}
      dimStyle={[isPotrait ? styles.atBottom : styles.centred, sliderBackgroundStyles]}
      contentStyle={[styles.sheet, sheet, { height, maxHeight: window.height - top }, hasFields && { flexShrink: 1, marginBottom: keyboard }, sliderStyles]}
    >
      {hasOwnScroll ? children : <RevealingScroll>{children}</RevealingScroll>}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end' },
  centred: { justifyContent: 'center' },
  sheet: { backgroundColor: colors.white, padding: size[16] },
  portrait: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: Math.max(columnWidth, deviceWidth),
    borderTopLeftRadius: size[20],
    borderTopRightRadius: size[20],
  },
  landscape: { alignSelf: 'flex-end', width: '50%' },
});
