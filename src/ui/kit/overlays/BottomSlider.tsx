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
  /** A fraction of the window's height; counts in portrait only. The sheet grows when its content needs more. */
  sliderHeight?: number;
  sliderStyles?: StyleProp<ViewStyle>;
  sliderBackgroundStyles?: StyleProp<ViewStyle>;
  /** The sheet holds fields. It then keeps above the keyboard. */
  hasFields?: boolean;
  /** A part of the content scrolls by itself, so that the sheet keeps its height. Otherwise all of it scrolls once the window is full. */
  hasOwnScroll?: boolean;
  /** What a screen reader calls the sheet. */
  label?: string;
}

/** Fractions count of this height in a lower window: above a browser's keyboard, or on a phone that lies on its side. */
const ordinaryHeight = 640;

/** The usual sheet, for what belongs to the page below: a choice, a filter, a question. */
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
  const marginBottom = hasFields ? keyboard : 0;
  const maxHeight = window.height - (insets?.top ?? 0) - marginBottom;
  const height = isPotrait ? Math.min(Math.max(window.height, ordinaryHeight) * sliderHeight, maxHeight) : maxHeight;
  const sheet = isPotrait ? [styles.portrait, { paddingBottom: size[16] + (insets?.bottom ?? 0) }] : styles.landscape;
  return (
    <Overlay
      isOpen={isOpen}
      onBack={onClose}
      outerPress={outerPress}
      label={label}
      dimStyle={[isPotrait ? styles.atBottom : styles.centred, sliderBackgroundStyles]}
      contentStyle={[styles.sheet, sheet, { maxHeight, marginBottom }, hasOwnScroll ? { height } : { minHeight: height }, sliderStyles]}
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
