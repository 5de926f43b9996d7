import { memo, useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors, deviceHeight } from '@/ui/theme';
import { Layer } from './Layer';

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

/** What leaves shows what it showed last: its owner may have cleared the data already. */
const Kept = memo(
  ({ children }: { children: ReactNode; isLeaving: boolean }) => children,
  (_, next) => next.isLeaving,
);
Kept.displayName = 'Kept';

function usePresence(isOpen: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isShown, setIsShown] = useState(isOpen);
  if (isOpen && !isShown) setIsShown(true);

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration: isOpen ? 240 : 180,
      easing: isOpen ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start(({ finished }) => {
      if (finished && !isOpen) setIsShown(false);
    });
    return () => animation.stop();
  }, [isOpen, progress]);

  return { isShown, progress };
}

/** Dims the screen and lays content over it. It never closes itself: that is its owner's to decide. */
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
  const { isShown, progress } = usePresence(isOpen);
  if (!isShown) return null;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [slideFrom, 0] });
  return (
    <Layer onBack={isOpen ? onBack : undefined} label={label}>
      <Animated.View
        aria-hidden={!isOpen}
        style={[styles.dim, dimStyle, { opacity: progress, pointerEvents: isOpen ? 'auto' : 'none' }]}
      >
        <Pressable
          accessible={false}
          tabIndex={-1}
          testID="outside"
          onPress={outerPress}
          style={[StyleSheet.absoluteFill, styles.outside]}
        />
        <Animated.View style={[contentStyle, { transform: [{ translateY }] }]}>
          <Kept isLeaving={!isOpen}>{children}</Kept>
        </Animated.View>
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  dim: { flex: 1, backgroundColor: colors.darkTransparentBlack },
  outside: { cursor: 'auto' },
});
