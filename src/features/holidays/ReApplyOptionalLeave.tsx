/*
 * Shows the status of one optional holiday's application from the route params, without loading
 * the holiday again. The details are built as pairs of label and value and drawn in one frame, the
 * comment on the rejection has a box of its own, and the bar at the bottom moves on to the
 * application form with the same holiday.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSites } from '@/features/leaveSites';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { useParams, useReplace } from '@/services/navigation';
import { Page } from '@/ui/kit/page/Page';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { SubmitBar } from '@/ui/kit/page/SubmitBar';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { getAppliedOnDate, getHolidayString, getStatus } from './holidayTexts';

/** Shows why an optional holiday was refused, and lets the person apply again. */
export default function ReApplyOptionalLeave() {
  const translate = useTranslate();
  const replace = useReplace();
  const { holidayData } = useParams<'ReApplyOptionalLeave'>();
  // Only the first application is shown. A missing or empty list leaves this undefined, which is
  // why the later reads of it are guarded.
  const [application] = holidayData.appliedHolidays ?? [];
  const { sites } = useSites('');
  // The labels serve as React keys, so each must stay unique. Without a reason the Message row is
  // left out, giving four rows and not five; the site's name stays blank until the loaded sites
  // contain the application's siteId.
  const rows = [
    ['Type of Leave', 'Optional holiday'],
    ['Date', getHolidayString(holidayData)],
    ['Site', sites.find(({ siteId }) => siteId === application?.siteId)?.siteName],
    ...(application?.reason ? [['Message', application.reason]] : []),
    ['Applied on', getAppliedOnDate(application?.createdOn)],
  ];
  // The box appears only for a comment with text: undefined and an empty string both hide it.
  const rejectComment = application?.rejectComment;

  async function reApply() {
    createEvent('ZV_tavrel_re-apply_optionalholiday', { HolidayType: 'OPTIONAL', HolidayStatus: 'REJECTED' });
    // Takes the place of this page and doesn't open on top of it, so going back doesn't return to
    // the refusal.
    replace('OptionalLeaveApply', { holidayData, buttonText: 're_apply' });
  }

  return (
    <Page title={translate('fendra_app.optional_holiday.leave_status')}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.frame}>
          {rows.map(([label, value]) => (
            <View key={label}>
              <Text style={texts.small}>{label}</Text>
              <Text style={texts.body}>{value}</Text>
            </View>
          ))}
          <View>
            <Text style={texts.small}>Status</Text>
            <PictureLine
              picture={icons.closeRed}
              pictureSize={16}
              text={application && getStatus[application.status]?.text}
              textStyle={texts.error}
            />
          </View>
        </View>
        {!!rejectComment && (
          <View style={styles.reason}>
            <Text style={texts.label}>{translate('fendra_app.optional_holiday.reason_for_rejection')}</Text>
            <Text style={texts.body}>{rejectComment}</Text>
          </View>
        )}
      </ScrollView>
      <SubmitBar submitText={translate('fendra_app.optional_holiday.re_apply')} submitPicture={icons.whiteForwardArrow} isValid onSubmit={reApply} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: size[16], padding: size[16] },
  frame: { gap: size[16], padding: size[16], borderWidth: 1, borderColor: colors.borderColor, borderRadius: size[12] },
  reason: { gap: size[4], padding: size[16], borderRadius: size[12], backgroundColor: colors.redTen },
});
