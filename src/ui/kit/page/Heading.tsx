import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { size } from '@/ui/theme';
import { texts } from './texts';

interface HeadingProps {
  picture: ImageSourcePropType;
  title: string;
}

/** Names a part of a page. */
export const Heading = ({ picture, title }: HeadingProps) => (
  <View style={styles.row}>
    <Image source={picture} style={styles.picture} resizeMode="contain" />
    <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[8] },
  picture: { width: size[24], height: size[24] },
  title: { flex: 1 },
});
