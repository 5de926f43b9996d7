/*
 * Shows how a marking for oneself ended, from the first image of the record. While it loads there
 * is only the waiting page; then Success or Failure heads the page, followed by the person, shift
 * and site. A stored capture counts as a success even when it carries an error, but that error
 * still brings up the buttons at the bottom.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { formatPlain, useTranslate } from '@/languages';
import { readDate, today } from '@/services/dates';
import { fullNameOf } from '@/services/formatters/fullNameOf';
import { useAppSelector } from '@/store';
import { sitesOfDay, type MarkingSession } from '@/store/types';
import { Button } from '@/ui/kit/buttons/Button';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { isStillMeant } from '../dashboardActions/sendPhoto';
import { loginStatusStyles } from './loginStatusStyles';
import { useRunningShift } from '../shared/useRunningShift';
import { RetakeButton } from './RetakeButton';
import { SendingFaces } from './SendingFaces';
import { SyncNotice } from './SyncNotice';
import { useResult } from './useResult';

/** The result of a marking for oneself. */
export function LoginStatusSinlge({ record }: { record: MarkingSession }) {
  const [image] = record.images!;
  // False for a stored capture with an error, so here it isn't treated as finished although the
  // page shows it as captured.
  const { onBackPress, onRetry } = useResult(record, !image.loading && !image.error);
  const running = useRunningShift();
  // A stored capture may be taken again in any case; otherwise isStillMeant decides from the
  // running shift. Without leave to retry, only the way back is offered.
  const canRetry = image.isStored || isStillMeant(running);
  // Stands after the hooks, which React needs in the same order on every render.
  if (image.loading) return <SendingFaces />;
  // With the error "No answer" and isStored set this is false: the sync will still send the
  // capture, so Success is shown.
  const hasFailed = Boolean(image.error) && !image.isStored;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {hasFailed ? <Failure record={record} /> : <Success record={record} />}
        <Person />
        <ShiftAndSite record={record} />
        {image.isStored && <SyncNotice />}
      </ScrollView>
      {Boolean(image.error) && <Actions onBackPress={onBackPress} onRetry={canRetry ? onRetry : undefined} />}
    </View>
  );
}

/**
 * The headline needs a type or a stored capture, and the words before the time need a type. With
 * neither, just the time is left above the picture.
 */
function Success({ record }: { record: MarkingSession }) {
  const translate = useTranslate();
  const [{ img, type, status, isStored }] = record.images!;
  // Whatever isn't LOG_IN, a missing status included, takes the words for the end of a shift.
  const isStart = status === 'LOG_IN';
  // `as const` keeps the exact words in the type, so that TypeScript can check the keys put
  // together from them below.
  const start = { headline: 'logged_in_successfully', time: 'you_logged_in_at' } as const;
  const end = { headline: 'logged_out_successfully', time: 'you_logged_out_at' } as const;
  const words = isStart ? start : end;
  // The time comes from the record and not from the clock, so it stays the same when the page is
  // drawn again. If it can't be read, it is left out.
  const at = readDate(record.session);
  return (
    <>
      <View role="status" style={styles.words}>
        {(type || isStored) && (
          <Text style={[texts.title, styles.centred]}>
            {translate(`fendra_app.login_status.${isStored ? 'attendance_captured' : words.headline}`)}
          </Text>
        )}
        <Text style={[texts.detail, styles.centred]}>
          {type && `${translate(`fendra_app.login_status.${words.time}`)} `}
          {at && formatPlain(at, 'hh:mmA')}
        </Text>
      </View>
      <View>
        <Image source={img ? { uri: img } : icons.userPlaceholder} style={loginStatusStyles.profilePic} />
        <Image source={icons.greenRoundTick} style={loginStatusStyles.checkbox} />
      </View>
    </>
  );
}

/**
 * Shown only for an image with an error that isn't stored. The error is displayed as it stands, so
 * it must already be in words for the person.
 */
function Failure({ record }: { record: MarkingSession }) {
  const translate = useTranslate();
  const [{ img, error }] = record.images!;
  return (
    <>
      <View style={styles.faces}>
        <Image source={img ? { uri: img } : icons.userPlaceholder} style={loginStatusStyles.overlapProfile} />
        <Image source={icons.questionMark} style={loginStatusStyles.emptyProfile} />
      </View>
      <View role="alert" style={styles.words}>
        <Text style={[texts.title, styles.centred]}>{translate('fendra_app.login_status.marking_failed')}</Text>
        <Text style={[texts.detail, styles.centred]}>{error}</Text>
      </View>
    </>
  );
}

/**
 * Reads the signed-in user from the store, not the record, since the marking is for oneself.
 */
function Person() {
  const person = useAppSelector(({ user }) => user.userData);
  return (
    <View style={styles.words}>
      <Text style={[texts.heading, styles.centred, styles.name]}>{fullNameOf(person)}</Text>
      <Text style={[texts.detail, styles.centred]}>{person.employeeId}</Text>
    </View>
  );
}

/**
 * Has two sources for the shift: the roster in the record's employee details, and the name kept
 * with the capture.
 */
function ShiftAndSite({ record: { shiftName, siteName, empDetails } }: { record: MarkingSession }) {
  const translate = useTranslate();
  // The first of today's sites speaks for the day. With no sites this is undefined, and the roster
  // isn't used.
  const keepsToRoster = useAppSelector(({ dashboard }) => sitesOfDay(dashboard.siteShift, today())?.[0]?.enforceRoster);
  const { shiftTime, shiftDetails } = empDetails?.rosterData ?? {};
  // The roster counts only if the site keeps to it and it has a time: "Morning" and "09:00 -
  // 17:00" give "Morning 09:00 - 17:00", and a missing name leaves the time alone. Otherwise the
  // capture's shift name is shown, or "NA" if that is empty.
  const shift = keepsToRoster && shiftTime ? [shiftDetails?.shiftName, shiftTime].filter(Boolean).join(' ') : shiftName || 'NA';
  return (
    <View style={styles.columns}>
      <Column label={translate('fendra_app.login_status.shift')} value={shift} />
      <View style={styles.line} />
      <Column label={translate('fendra_app.login_status.site')} value={siteName} />
    </View>
  );
}

/**
 * Both columns take an equal share of the width, which keeps the line between them in the middle
 * whatever the length of the texts.
 */
const Column = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.column}>
    <Text style={texts.detail}>{label}</Text>
    <Text style={[texts.label, styles.centred]}>{value}</Text>
  </View>
);

/**
 * A missing onRetry is how the page says that trying again isn't allowed; the button is then left
 * out, not disabled.
 */
function Actions({ onBackPress, onRetry }: { onBackPress(): void; onRetry?(): void }) {
  const translate = useTranslate();
  return (
    <View style={styles.actions}>
      <Button
        title={translate('fendra_app.login_status.back')}
        icon={icons.backArrow}
        onPress={onBackPress}
        buttonWrapper={styles.back}
        titleStyles={font.interSemiBold}
      />
      {onRetry && <RetakeButton onPress={onRetry} style={styles.retry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: size[24], padding: size[16] },
  words: { alignItems: 'center', gap: size[4] },
  centred: { textAlign: 'center' },
  name: font.interBold,
  faces: { flexDirection: 'row' },
  columns: { alignSelf: 'stretch', flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', gap: size[4], padding: size[8] },
  line: { width: 1, backgroundColor: colors.fadeNavyBlue },
  actions: { gap: size[8], padding: size[16], borderTopWidth: 1, borderTopColor: colors.fadeNavyBlue },
  back: { backgroundColor: colors.primaryBlue },
  retry: { minHeight: 44 },
});
