import { memo, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/ui/theme';
import { Layer } from './Layer';
import { Outside } from './Outside';
import { SlidingView, useSlide } from './slide';

interface OverlayProps {
  isOpen: boolean;
  children: ReactNode;
  onBack?: () => void;
  outerPress?: () => void;
  label?: string;
  /** The content slides up when it comes, or is there at once. */
  isSliding?: boolean;
  dimStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Keeps the last content while a layer closes, as its owner may have cleared the data already. */
const Kept = memo(
  ({ children }: { children: ReactNode; isLeaving: boolean }) => children,
  (_, next) => next.isLeaving,
);
Kept.displayName = 'Kept';

/** Dims the screen and lays content over it. Only its owner closes it. */
export function Overlay({
  isOpen,
  children,
  onBack,
  outerPress,
  label,
  isSliding = true,
  dimStyle,
  contentStyle,
}: OverlayProps) {
  const { isShown, dim, content } = useSlide(isOpen, isSliding);
  if (!isShown) return null;
  return (
    <Layer onBack={isOpen ? onBack : undefined} label={isOpen ? label : undefined}>
      <SlidingView aria-hidden={!isOpen} style={[styles.dim, dimStyle, dim, { pointerEvents: isOpen ? 'auto' : 'none' }]}>
        <Outside onPress={outerPress} />
        <SlidingView style={[contentStyle, content]}>
          <Kept isLeaving={!isOpen}>{children}</Kept>
        </SlidingView>
      </SlidingView>
    </Layer>
  );
}

const styles = StyleSheet.create({
  dim: { flex: 1, backgroundColor: colors.darkTransparentBlack },
});
