import { Image, StyleSheet, Text, View } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

/** Says what is wrong with the field below. */
export const Warning = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Image source={icons.warningRed} style={styles.picture} />
    <Text role="alert" style={[texts.error, styles.text]}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[8], marginBottom: size[12] },
  picture: { width: size[16], height: size[16], resizeMode: 'contain' },
  text: { flex: 1 },
});
