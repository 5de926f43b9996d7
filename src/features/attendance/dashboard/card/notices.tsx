import { Image, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { dashboardStyles } from '../../marking/widgets/dashboardStyles';

/** Why there is no shift to mark. */
export const ErrorNotice = ({ msg }: { msg: string }) => (
  <View style={[dashboardStyles.warningView, styles.notice]}>
    <Image source={icons.infoYellow} style={styles.icon} />
    <Text style={styles.noticeText}>{msg}</Text>
  </View>
);

/** Why the button can't be pressed now. */
export const Warning = ({ message }: { message: string }) => (
  <View style={styles.warning}>
    <Image source={icons.exclamationOutline} style={styles.icon} />
    <Text style={styles.warningText}>{message}</Text>
  </View>
);

const styles = StyleSheet.create({
  notice: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: size[8] },
  noticeText: { flex: 1, color: colors.navyBlue, ...font.interMed, fontSize: size[14] },
  warning: { alignSelf: 'stretch', flexDirection: 'row', gap: size[8] },
  warningText: { flex: 1, color: colors.text_color_grey, ...font.interReg, fontSize: size[13], lineHeight: size[20] },
  icon: { width: size[20], height: size[20] },
});
