import { useContext, type ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { colors, columnWidth, deviceWidth, moderateScale, normalScale, size } from '@/ui/theme';
import { Overlay } from './Overlay';
import { useDragDown } from './useDragDown';

interface BottomSheetProps {
  isOpen: boolean;
  /** As high as its content unless said, and never as high as the window. */
  height?: number;
  /**
   * Runs for a drag down, a tap beside the sheet and the system's back key. Without it only the owner can close the
   * sheet.
   */
  onClose?: () => void;
  /** What a screen reader calls the sheet. */
  label?: string;
  /** Stands above the rest, and takes the drag with the handle. */
  head?: ReactNode;
  children?: ReactNode;
}

/** A sheet with a handle, over the dimmed window. */
export function BottomSheet({ isOpen, height, onClose, label, head, children }: BottomSheetProps) {
  const window = useWindowDimensions();
  const insets = useContext(SafeAreaInsetsContext);
  const { handlers, offset } = useDragDown(isOpen, onClose);
  return (
    <Overlay isOpen={isOpen} onBack={onClose} outerPress={onClose} label={label} dimStyle={styles.dim} contentStyle={styles.place}>
      <Animated.View
        style={[
          styles.panel,
          { height, maxHeight: 0.85 * window.height, paddingBottom: size[16] + (insets?.bottom ?? 0) },
          { transform: [{ translateY: offset }] },
        ]}
      >
        <View {...handlers} style={styles.head}>
          <View style={styles.handle} />
          {head}
        </View>
        {children}
      </Animated.View>
    </Overlay>
  );
}

const corner = moderateScale(16);

const styles = StyleSheet.create({
  dim: { justifyContent: 'flex-end', backgroundColor: colors.navyBlue85 },
  place: { alignSelf: 'center', width: '100%', maxWidth: Math.max(columnWidth, deviceWidth) },
  panel: {
    paddingHorizontal: size[16],
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    backgroundColor: colors.white,
  },
  head: { paddingTop: size[12], gap: size[12] },
  handle: { alignSelf: 'center', width: normalScale(60), height: 4, borderRadius: 2, backgroundColor: colors.borderGrey },
});
