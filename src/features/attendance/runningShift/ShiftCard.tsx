import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { files } from '@/platform/files';
import { icons } from '@/ui/pictures';
import { Vector } from '@/ui/pictures/vector';
import { colors, FontFamily, size } from '@/ui/theme';
import { textsOfType } from '../marking/results/typesContent';
import type { StatusPageData } from '../marking/types';
import { shapes } from '../markingScreen/shapes';
import { hasStarted } from './pageRecords';

const rowShapes = { site: shapes.place, shift: shapes.shift, role: shapes.role };

const renderSiteShiftRole = (label: string, value: string, kind: keyof typeof rowShapes) => (
  <View style={styles.row}>
    <Vector shapes={rowShapes[kind]} size={20} color={colors.grey} />
    <View style={styles.rowTexts}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  </View>
);

function Picture({ imageData, hasFailed }: { imageData: string; hasFailed: boolean }) {
  const isInline = imageData.startsWith('data:');
  const stored = files.usePictureSource(isInline ? undefined : imageData.replace(/^file:\/\//, ''));
  const source = isInline ? { uri: imageData } : stored;
  return <Image source={source ?? icons.userPlaceholder} style={[styles.picture, hasFailed && styles.failedPicture]} />;
}

interface ShiftCardProps {
  record: StatusPageData;
  firstName?: string;
}

/** Whose shift it is, since when, and where. */
export const ShiftCard = memo(function ShiftCard({ record, firstName }: ShiftCardProps) {
  const translate = useTranslate();
  const { imageData, loginTimeText, errorMessage, errorStatus, siteText, shiftText, roleText } = record;
  const isRunning = hasStarted(record);
  const failure = errorStatus ? textsOfType(errorStatus, translate).message : errorMessage;
  return (
    <View style={styles.card}>
      <Picture imageData={imageData} hasFailed={!isRunning} />
      {!!firstName && <Text style={styles.name}>{firstName}</Text>}
      <View style={[styles.badge, !isRunning && styles.failedBadge]}>
        {isRunning ? (
          <Text style={styles.badgeText}>
            {translate('fendra_app.login_page.login')} <Text style={styles.time}>{loginTimeText}</Text>
          </Text>
        ) : (
          <Text style={[styles.badgeText, styles.failedText]}>{translate('fendra_app.login_status.login_failed')}</Text>
        )}
      </View>
      {!!failure && (
        <Text role="alert" style={styles.failure}>
          {failure}
        </Text>
      )}
      <View style={styles.divider} />
      {renderSiteShiftRole(translate('fendra_app.login_status.site'), siteText, 'site')}
      {renderSiteShiftRole(translate('fendra_app.login_status.shift'), shiftText, 'shift')}
      {!!roleText && renderSiteShiftRole(translate('fendra_app.team_page.regularisation_approvals.role'), roleText, 'role')}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    marginTop: -40,
    marginHorizontal: size[16],
    padding: size[20],
    gap: size[12],
    borderRadius: size[20],
    backgroundColor: colors.white,
    boxShadow: `0 4px 16px ${colors.fadeNavyBlue}`,
  },
  picture: { width: 100, height: 100, borderRadius: 50, borderWidth: 2, borderColor: colors.white_grey },
  failedPicture: { borderColor: colors.red },
  name: { textAlign: 'center', fontFamily: FontFamily.interBold, fontSize: size[18], color: colors.navyBlue },
  badge: {
    paddingHorizontal: size[12],
    paddingVertical: size[6],
    borderRadius: size[20],
    backgroundColor: colors.white_grey,
  },
  badgeText: { textAlign: 'center', fontFamily: FontFamily.interMed, fontSize: size[14], color: colors.neutralGreyN90 },
  time: { fontFamily: FontFamily.interSemiBold, color: colors.green },
  failedBadge: { backgroundColor: colors.lightRedBack },
  failedText: { color: colors.reasonRed },
  failure: { textAlign: 'center', fontFamily: FontFamily.interMed, fontSize: size[14], color: colors.reasonRed },
  divider: { alignSelf: 'stretch', height: 1, backgroundColor: colors.fadeNavyBlue },
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: size[12] },
  rowTexts: { flex: 1, gap: size[2] },
  label: { fontFamily: FontFamily.interReg, fontSize: size[13], color: colors.grey },
  value: { fontFamily: FontFamily.interSemiBold, fontSize: size[15], color: colors.navyBlue },
});
