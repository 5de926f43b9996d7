import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

export function SyncNotice() {
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      <Image source={icons.exclamationOutline} style={styles.icon} />
      <Text style={[texts.detail, styles.text]}>
        {translate('fendra_app.login_status.sync_up_will_happen_when_there_is')}
        {'\n'}
        {translate('fendra_app.login_status.better_connectivity')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size[8], padding: size[16] },
  icon: { width: size[20], height: size[20] },
  text: { flexShrink: 1 },
});
