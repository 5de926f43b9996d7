/*
 * Draws the grey outline of a screen part while its data loads. The type picks a tree of boxes
 * from the table, and `Boxes` walks that tree, calling itself for the inner boxes and handing the
 * same counts down to all levels.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Loading } from './Loading';
import { skeletons, type SkeletonBox } from './skeletons';

type BlockCounts = Readonly<Record<string, number | undefined>>;

interface SkeletalLoaderProps {
  type?: string;
  /** How many blocks of a name to draw; 0 leaves them out. */
  contentConfig?: BlockCounts;
  skeletalLoaderStyles?: StyleProp<ViewStyle>;
}

export function SkeletalLoader({ type = '', contentConfig = {}, skeletalLoaderStyles }: SkeletalLoaderProps) {
  // Own keys only: a plain lookup of "constructor" would find what objects inherit and try to draw
  // it. An unknown type leaves just the loading frame.
  const box = Object.hasOwn(skeletons, type) ? skeletons[type] : undefined;
  return (
    <Loading style={[styles.frame, skeletalLoaderStyles]}>
      {box && <Boxes box={box} counts={contentConfig} />}
    </Loading>
  );
}

function Boxes({ box, counts }: { box: SkeletonBox; counts: BlockCounts }) {
  // `??` lets an asked 0 stand, where `||` would turn it into 1. With { content: 2 }, a content
  // box is drawn twice and a title without a count once.
  const count = (box.name && counts[box.name]) ?? box.count ?? 1;
  return Array.from({ length: Number(count) }, (_, index) => (
    <View key={index} testID={box.name} style={box.style}>
      {box.boxes?.map((inner, place) => <Boxes key={place} box={inner} counts={counts} />)}
    </View>
  ));
}

const styles = StyleSheet.create({ frame: { justifyContent: 'center' } });
