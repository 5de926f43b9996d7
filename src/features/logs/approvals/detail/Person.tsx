/*
 * Draws the head of the detail sheet: the face, which opens the full picture, the person's name,
 * role, place and vendor, and the buttons to call and to close. It holds no state; both presses go
 * back to the caller.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import type { ApprovalLogItem } from '@/store/types';
import { DialButton } from '@/ui/kit/buttons/DialButton';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { LogFace } from '../LogFace';

interface PersonProps {
  log: ApprovalLogItem;
  onPressFace: () => void;
  onClose: () => void;
}

/** Whose request it is, and how to reach them. */
export function Person({ log, onPressFace, onClose }: PersonProps) {
  const translate = useTranslate();
  // Missing values are treated in two ways. Name, role and employee id fall back to '--', and the
  // site to the default one. An empty vendor or contact number removes its whole element, and with
  // the vendor goes the sub-vendor, which is written behind it as in 'A> B'.
  const { empId, empName, defaultRole, employeeId, siteName, defaultSiteName, vendorName, subVendorName, contactNumber } = log;
  return (
    <View style={styles.row}>
      <Pressable accessibilityRole="imagebutton" accessibilityLabel={translate('fendra_app.profile.profile')} onPress={onPressFace}>
        <LogFace empId={empId} />
        <Image source={icons.orangeOpenEye} style={styles.eye} />
      </Pressable>
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={[texts.heading, styles.name]}>
          {empName || '--'}
        </Text>
        <Text style={texts.detail}>{defaultRole || '--'}</Text>
        <Text style={texts.small}>
          {employeeId || '--'} | {siteName || defaultSiteName}
        </Text>
        {vendorName !== '' && (
          <Text style={texts.small}>
            {vendorName}
            {subVendorName && `> ${subVendorName}`}
          </Text>
        )}
      </View>
      {contactNumber !== '' && (
        <DialButton contactNumber={contactNumber} picture={icons.greenRoundCall} accessibilityRole="link" />
      )}
      <PictureButton picture={icons.close} label={translate('fendra_app.helpAndSupport.close')} onPress={onClose} />
    </View>
  );
}

/**
 * The eye lies over the corner of the face and needs the negative offsets to stick out of it.
 * Capitals in the name are a matter of display only; the data stays as it came.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: size[12],
    paddingBottom: size[12],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  eye: { position: 'absolute', right: -size[4], bottom: -size[4], width: size[20], height: size[20] },
  texts: { flex: 1, gap: size[2] },
  name: { textTransform: 'capitalize' },
});
