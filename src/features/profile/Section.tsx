/*
 * Sets a heading and a thin line above its children, with equal gaps between them.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/kit/page/Heading';
import { colors, size } from '@/ui/theme';

/**
 * Built on Heading's own props, so that picture, title and whatever else Heading accepts pass
 * straight through to it.
 */
interface SectionProps extends ComponentProps<typeof Heading> {
  children?: ReactNode;
}

export const Section = ({ children, ...heading }: SectionProps) => (
  <View style={styles.section}>
    <Heading {...heading} />
    <View style={styles.line} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: size[12], padding: size[16] },
  line: { height: 1, backgroundColor: colors.borderColor },
});
