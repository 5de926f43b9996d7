/*
 * Looks a drawing up by name and shows it centred in a square, which becomes a round disc where
 * the drawing has a ground colour.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Vector } from '@/ui/pictures/vector';
import { normalScale } from '@/ui/theme';
import { drawingOf, type DrawingName } from './shapes';

interface HelpPictureProps {
  name: DrawingName;
  /** Wide and high, in the units of a screen 375 wide. */
  size: number;
  /** The drawing's share of the disc's width. */
  reach?: number;
  style?: StyleProp<ViewStyle>;
}

export function HelpPicture({ name, size, reach: ownReach, style }: HelpPictureProps) {
  // The caller's reach wins over the drawing's own, and 0.56 comes last: with side 100 and no
  // other reach, the lines are 56 wide. Without a ground, reach is ignored and the lines fill the
  // side.
  const { ground, reach = 0.56, ...drawing } = drawingOf(name);
  const side = normalScale(size);
  const place = { width: side, height: side, borderRadius: side / 2, backgroundColor: ground };
  return (
    <View aria-hidden style={[styles.place, place, style]}>
      <Vector {...drawing} size={ground ? (ownReach ?? reach) * side : side} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' } });
