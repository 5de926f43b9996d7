import { memo, type ReactNode } from 'react';
import { Animated, Easing, Platform, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors, deviceHeight } from '@/ui/theme';
import { usePresence } from '../usePresence';
import { Layer } from './Layer';
import { Outside } from './Outside';

interface OverlayProps {
  isOpen: boolean;
  children: ReactNode;
  onBack?: () => void;
  outerPress?: () => void;
  label?: string;
  /** How far the content slides up when it comes. */
  slideFrom?: number;
  dimStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Keeps the last content while a layer closes, as its owner may have cleared the data already. */
const Kept = memo(
  ({ children }: { children: ReactNode; isLeaving: boolean }) => children,
  (_, next) => next.isLeaving,
);
Kept.displayName = 'Kept';

const useNativeDriver = Platform.OS !== 'web';
const coming = { duration: 240, easing: Easing.out(Easing.cubic), useNativeDriver };
const leaving = { duration: 180, easing: Easing.in(Easing.cubic), useNativeDriver };

/** Dims the screen and lays content over it. Only its owner closes it. */
export function Overlay({
  isOpen,
  children,
  onBack,
  outerPress,
  label,
  slideFrom = deviceHeight,
  dimStyle,
  contentStyle,
}: OverlayProps) {
  const { isShown, progress } = usePresence(isOpen, isOpen ? coming : leaving);
  if (!isShown) return null;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [slideFrom, 0] });
  return (
    <Layer onBack={isOpen ? onBack : undefined} label={label}>
      <Animated.View
        aria-hidden={!isOpen}
        style={[styles.dim, dimStyle, { opacity: progress, pointerEvents: isOpen ? 'auto' : 'none' }]}
      >
        <Outside onPress={outerPress} />
        <Animated.View style={[contentStyle, { transform: [{ translateY }] }]}>
          <Kept isLeaving={!isOpen}>{children}</Kept>
        </Animated.View>
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  dim: { flex: 1, backgroundColor: colors.darkTransparentBlack },
});
