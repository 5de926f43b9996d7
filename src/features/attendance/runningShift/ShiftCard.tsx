/*
 * Draws the card below the coloured head: the face, the name, a badge, the reason for a failure,
 * and rows for site, shift and role. A record with a login time counts as running, which picks the
 * badge and whether the picture is marked as failed. The reason depends on the record's error
 * fields alone, not on the badge. The card holds no state, so the caller changes it by passing
 * another record.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, font, size } from '@/ui/theme';
import { textsOfType } from '../marking/typesContent';
import type { StatusPageData } from '../marking/types';
import { PlaceRow } from '../shared/PlaceRow';
import { FacePicture } from './FacePicture';
import { hasStarted } from './pageRecords';

/**
 * Neither prop carries the running time, so memo can skip the card when the page renders for a
 * tick of the timer, as long as record is still the same object.
 */
interface ShiftCardProps {
  record: StatusPageData;
  /**
   * Undefined or empty leaves out the line with the name.
   */
  firstName?: string;
}

/** Whose shift it is, since when, and where. */
export const ShiftCard = memo(function ShiftCard({ record, firstName }: ShiftCardProps) {
  const translate = useTranslate();
  const { imageData, loginTimeText, errorMessage, errorStatus, siteText, shiftText, roleText } = record;
  const isRunning = hasStarted(record);
  // An errorStatus gives the translated text of its type and wins over errorMessage. With an empty
  // one, as after a capture without any result, errorMessage is shown. When that is empty too,
  // there is no alert.
  const failure = errorStatus ? textsOfType(errorStatus, translate).message : errorMessage;
  return (
    <View style={styles.card}>
      <FacePicture imageData={imageData} hasFailed={!isRunning} />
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
      <PlaceRow kind="site" value={siteText} />
      <PlaceRow kind="shift" value={shiftText} />
      {!!roleText && <PlaceRow kind="role" value={roleText} />}
    </View>
  );
});

/**
 * The negative margin pulls the card 40 up over the head, whose bottom padding of 70 makes room
 * for it, so 30 stay free between them. Change both together.
 */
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
  name: { maxWidth: '100%', textAlign: 'center', ...font.interBold, fontSize: size[18], color: colors.navyBlue },
  badge: {
    paddingHorizontal: size[12],
    paddingVertical: size[6],
    borderRadius: size[20],
    backgroundColor: colors.white_grey,
  },
  badgeText: { textAlign: 'center', ...font.interMed, fontSize: size[14], color: colors.neutralGreyN90 },
  time: { ...font.interSemiBold, color: colors.green },
  failedBadge: { backgroundColor: colors.lightRedBack },
  failedText: { color: colors.reasonRed },
  failure: { textAlign: 'center', ...font.interMed, fontSize: size[14], color: colors.reasonRed },
  divider: { alignSelf: 'stretch', height: 1, backgroundColor: colors.fadeNavyBlue },
});
