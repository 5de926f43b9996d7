/*
 * Draws the filter groups as a column of tabs, one row for each key of the groups it is given and
 * in the order of those keys. It holds no state: the parent says which group is open and hears of
 * a press through a callback. While the filters load, the rows stay in place and can be pressed,
 * with a shimmer bar where the label goes.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import type { ApprovalFilterType, FilterObject } from '@/store/types';
import { ShimmerLoader } from '@/ui/kit/loaders/ShimmerLoader';
import { texts } from '@/ui/kit/page/texts';
import { colors, deviceWidth, font, size } from '@/ui/theme';
import { filterTypes } from './labels';

interface GroupListProps {
  groups: FilterObject;
  open: ApprovalFilterType;
  /** Without a vendor there are no sub-vendors to choose from. */
  hasVendor: boolean;
  isLoading: boolean;
  /**
   * Runs for a group other than the open one; a press on the open row does nothing.
   */
  onOpen: (group: ApprovalFilterType) => void;
}

export function GroupList({ groups, open, hasVendor, isLoading, onOpen }: GroupListProps) {
  const translate = useTranslate();
  return (
    <ScrollView role="tablist" style={styles.column}>
      {(Object.keys(groups) as ApprovalFilterType[]).map((group) => {
        // The sub-vendor row stays in the column without a vendor, but faded and disabled, so the
        // rows don't jump when a vendor is ticked.
        const isOff = group === 'SUB_VENDOR' && !hasVendor;
        const isOpen = group === open;
        return (
          <Pressable
            key={group}
            role="tab"
            aria-selected={isOpen}
            disabled={isOff}
            onPress={() => !isOpen && onOpen(group)}
            style={[styles.row, isOpen && styles.open]}
          >
            {isLoading ? (
              <ShimmerLoader loaderStyle={styles.bar} />
            ) : (
              <Text style={[texts.body, isOpen && styles.openLabel, isOff && styles.off]}>{translate(filterTypes[group])}</Text>
            )}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Each row has a left border of 3, transparent until the row is open, so opening one changes a
 * colour and doesn't shift its label.
 */
const styles = StyleSheet.create({
  column: {
    flexGrow: 0,
    width: '35%',
    maxWidth: deviceWidth / 2 - 24,
    borderRightWidth: 1,
    borderRightColor: colors.borderColor,
  },
  row: {
    justifyContent: 'center',
    minHeight: size[48],
    paddingHorizontal: size[6],
    borderLeftWidth: 3,
    borderLeftColor: 'transparent',
  },
  open: { borderLeftColor: colors.primaryOrange },
  openLabel: { ...font.interSemiBold },
  off: { opacity: 0.35 },
  bar: { width: size[100], maxWidth: '100%', height: size[16] },
});
