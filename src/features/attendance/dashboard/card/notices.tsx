import { StyleSheet } from 'react-native';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { dashboardStyles } from '../dashboardStyles';

/** Why there is no shift to mark. */
export const ErrorNotice = ({ msg }: { msg: string }) => (
  <PictureLine picture={icons.infoYellow} text={msg} textStyle={texts.label} style={[dashboardStyles.warningView, styles.wide]} />
);

/** Why the button can't be pressed now. */
export const Warning = ({ message }: { message: string }) => (
  <PictureLine picture={icons.exclamationOutline} text={message} textStyle={texts.detail} style={styles.wide} />
);

const styles = StyleSheet.create({ wide: { alignSelf: 'stretch' } });
