/*
 * Fills the place of a list with shimmering rows while its data loads. The type picks a drawing
 * from a table, which is repeated for each element of the array, and `Loading` wraps the rows so
 * that they are announced as one wait.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { size } from '@/ui/theme';
import { Loading } from './Loading';
import { ShimmerLoader } from './ShimmerLoader';

interface LoaderCardProps {
  /** Only its length counts: one row for each element. */
  loaderArray?: readonly unknown[];
  /**
   * A key of `rows`, in capitals. Any text that isn't one, such as the default empty text, gives
   * plain bars.
   */
  loaderType?: string;
  /**
   * Used with the type CUSTOM alone. It is called as a plain function for each row, so it mustn't
   * use hooks itself: their number would change with the array's length.
   */
  customLoader?: () => ReactNode;
  /** Employee rows without the circle at their end. */
  isSiteComponent?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the plain bars only; the other rows keep their own sizes.
   */
  barStyle?: StyleProp<ViewStyle>;
}

/**
 * `Partial` makes a lookup possibly undefined, so the compiler insists on a fallback for unknown
 * types.
 */
const rows: Partial<Record<string, (props: LoaderCardProps) => ReactNode>> = {
  EMPLOYEE: ({ isSiteComponent }) => (
    <View style={[styles.row, styles.tall]}>
      <ShimmerLoader loaderStyle={styles.photo} />
      <View style={styles.employee}>
        <ShimmerLoader loaderStyle={styles.line} />
        <ShimmerLoader loaderStyle={styles.lowerLine} />
      </View>
      {!isSiteComponent && <ShimmerLoader loaderStyle={styles.circle} />}
    </View>
  ),
  SITE: () => (
    <View style={styles.tall}>
      <ShimmerLoader loaderStyle={styles.site} />
      <ShimmerLoader loaderStyle={styles.siteDetail} />
    </View>
  ),
  // The box stands after the line here, while the radio row below has its circle first.
  CHECKBOX: () => (
    <View style={[styles.row, styles.option]}>
      <ShimmerLoader loaderStyle={[styles.line, styles.fill]} />
      <ShimmerLoader loaderStyle={styles.checkBox} />
    </View>
  ),
  RADIO: () => (
    <View style={[styles.row, styles.option]}>
      <ShimmerLoader loaderStyle={styles.radio} />
      <ShimmerLoader loaderStyle={[styles.line, styles.fill]} />
    </View>
  ),
  // Without a `customLoader` the rows are there but empty.
  CUSTOM: ({ customLoader }) => customLoader?.(),
};

const bar = ({ barStyle }: LoaderCardProps) => <ShimmerLoader loaderStyle={[styles.bar, barStyle]} />;

export function LoaderCard(props: LoaderCardProps) {
  // With no array there are no rows, only the empty frame.
  const { loaderArray = [], loaderType = '', containerStyle } = props;
  // Each entry gets the full props and takes what it needs. The index serves as key because the
  // rows are alike and hold no data.
  const row = rows[loaderType] ?? bar;
  return (
    <Loading style={[styles.frame, containerStyle]}>
      {loaderArray.map((_, index) => (
        <View key={index}>{row(props)}</View>
      ))}
    </Loading>
  );
}

/**
 * The frame takes the free height and cuts off rows that don't fit, so a long array can't stretch
 * the page.
 */
const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center' },
  tall: { paddingVertical: size[16] },
  option: { paddingVertical: size[13] },
  fill: { flex: 1 },
  photo: { width: size[40], height: size[40] },
  employee: { flex: 1, marginLeft: size[14], marginRight: size[32] },
  line: { height: size[24] },
  lowerLine: { height: size[16], marginTop: size[8] },
  circle: { width: size[32], height: size[32] },
  site: { height: size[20] },
  siteDetail: { width: '20%', height: size[10], marginTop: size[9] },
  checkBox: { width: size[24], height: size[24], borderRadius: size[8], marginLeft: size[20] },
  radio: { width: size[24], height: size[24], marginRight: size[20] },
  bar: { marginVertical: size[10] },
});
