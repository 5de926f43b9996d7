/*
 * Tells the person that a stored capture will be sent once the connection is better; both the
 * group's card and the single result show it.
 */
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

export function SyncNotice() {
  const translate = useTranslate();
  // The sentence is split over two keys, and the line break joins them into one text beside the
  // picture.
  const lines = [
    translate('fendra_app.login_status.sync_up_will_happen_when_there_is'),
    translate('fendra_app.login_status.better_connectivity'),
  ];
  return <PictureLine picture={icons.exclamationOutline} text={lines.join('\n')} textStyle={texts.detail} style={styles.row} />;
}

const styles = StyleSheet.create({ row: { justifyContent: 'center', padding: size[16] } });
