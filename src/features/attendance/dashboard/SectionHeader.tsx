/*
 * Draws a section's title as an accessible header, with an optional picture on either side.
 */
import { Image, Text, View } from 'react-native';
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import { icons } from '@/ui/pictures';
import { dashboardStyles as styles } from './dashboardStyles';

interface SectionHeaderProps {
  title: string;
  /**
   * Left out completely when undefined, so the title then starts at the edge.
   */
  leftIcon?: ImageSourcePropType;
  /** The look of the information picture behind the title, which shows only with it. */
  rightIcon?: StyleProp<ImageStyle>;
}

/**
 * An empty style object still counts as given and shows the information picture.
 */
export const SectionHeader = ({ title, leftIcon, rightIcon }: SectionHeaderProps) => (
  <View style={styles.sectionHeader}>
    {leftIcon !== undefined && <Image source={leftIcon} style={styles.sectionIcon} />}
    <Text accessibilityRole="header" style={styles.sectionTitle}>
      {title}
    </Text>
    {rightIcon !== undefined && <Image source={icons.info} style={[styles.sectionIcon, rightIcon]} />}
  </View>
);
