/*
 * Lays out a scrolling page with a blue head, a strip with the policy's title and number, the
 * caller's content, and a footer outside the scroll view. The plan page and the health card page
 * both fill it and put EmployeeDetailsRow lines into the head. It holds no state: the caller owns
 * the refresh flag and the refresh itself.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { isolate } from '@/languages';
import { PullToRefresh } from '@/ui/kit/lists/PullToRefresh';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

/**
 * The head, the strip and the children are each wrapped in one View, so the strip stays the
 * ScrollView's child 1, the index that sticks, whatever the head holds.
 */
interface PolicyPageProps {
  /** Stands on blue at the top. */
  head: ReactNode;
  policyTitle: string;
  /**
   * Missing or empty shows as '--'.
   */
  policyNumber?: string;
  isRefreshing: boolean;
  onRefresh: () => void;
  /** Below the page; doesn't scroll. */
  footer: ReactNode;
  children: ReactNode;
}

/** The body of a page about a policy, whose number stays in view. */
export const PolicyPage = ({ head, policyTitle, policyNumber, isRefreshing, onRefresh, footer, children }: PolicyPageProps) => (
  <>
    <ScrollView
      stickyHeaderIndices={[1]}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
      style={styles.page}
    >
      <View style={styles.head}>{head}</View>
      <View style={styles.strip}>
        <Text style={texts.small}>{policyTitle}</Text>
        <Text style={texts.heading}>{policyNumber || '--'}</Text>
      </View>
      <View>{children}</View>
    </ScrollView>
    <View style={styles.footer}>{footer}</View>
  </>
);

/** A line on the blue part of the page. */
export const EmployeeDetailsRow = ({ title, value }: { title: string; value?: string }) => (
  <Text style={[texts.body, styles.line]}>{`${title}: ${isolate(value || '--')}`}</Text>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { gap: size[8], padding: size[16], backgroundColor: colors.primaryBlue },
  strip: { gap: size[4], padding: size[16], backgroundColor: colors.lightBlueTen },
  line: { color: colors.white },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: size[12],
    padding: size[16],
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
    backgroundColor: colors.white,
  },
});
