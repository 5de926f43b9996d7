import { Image, StyleSheet, Text, View } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

export const InfoStrip = ({ text }: { text: string }) => (
  <View style={styles.strip}>
    <Image source={icons.infoBlue} style={styles.picture} />
    <Text style={[texts.body, styles.text]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    padding: size[12],
    borderRadius: size[8],
    backgroundColor: colors.lightBlueTen,
  },
  picture: { width: size[20], height: size[20], resizeMode: 'contain' },
  text: { flex: 1 },
});
