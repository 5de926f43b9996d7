import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

interface SectionProps {
  picture: ImageSourcePropType;
  title: string;
  children: ReactNode;
}

export const Section = ({ picture, title, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.header}>
      <Image source={picture} style={styles.picture} />
      <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { padding: size[16], borderBottomWidth: size[8], borderBottomColor: colors.blueFive },
  header: { flexDirection: 'row', alignItems: 'center', gap: size[8], paddingBottom: size[8] },
  picture: { width: size[24], height: size[24], resizeMode: 'contain' },
  title: { flex: 1 },
});
