/*
 * Shows one of four views for registering a face: refused, working, the outcome, or ready to
 * start. The state comes whole from `useFaceRegistration`, and the checks run in a fixed order, so
 * the first that applies hides the rest. `capture` is the one way forward, offered both before a
 * first attempt and after each outcome.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { dayjs } from '@/services/dates';
import { statusOf, wordsOf } from '@/services/requests';
import { Refusal } from '@/ui/kit/page/Refusal';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { FaceButton } from './FaceButton';
import { SmsAlert } from './SmsAlert';
import type { Result, useFaceRegistration } from './useFaceRegistration';

/**
 * Taken from the hook's return type, so a change there shows up here when types are checked.
 */
type ActionAreaProps = ReturnType<typeof useFaceRegistration>;

/** What can be done about the face, or what is being done. */
export function ActionArea(face: ActionAreaProps) {
  // Comes first, so that nobody without the right to register is offered a button, even if an
  // outcome is at hand.
  if (!face.isEnabled || !face.mayRegister) return <Refused isTerminated={face.isTerminated} />;
  // Stands before the outcome, so a new attempt hides the result of the last one. This view has no
  // button, so a second capture cannot be started from it meanwhile.
  if (face.isWorking) return <Working />;
  if (face.result) return <Outcome {...face.result} capture={face.capture} />;
  return <Ready {...face} />;
}

/**
 * The heading depends on `isTerminated` alone: one text for an employee outside the product,
 * another for a missing permission.
 */
function Refused({ isTerminated }: { isTerminated: boolean }) {
  const translate = useTranslate();
  return (
    <View role="alert" style={styles.area}>
      <Text style={[texts.heading, styles.centred]}>
        {translate(
          isTerminated
            ? 'fendra_app.team_page.complete_face_registration.this_employee_is_not_part_of_tavrel_product'
            : 'fendra_app.team_page.complete_face_registration.You_dont_have_edit_face_permission.',
        )}
      </Text>
      <Image source={icons.warningIcon} style={styles.mark} />
      <Text style={texts.detail}>{translate('fendra_app.team_page.complete_face_registration.can_not_register_face')}</Text>
    </View>
  );
}

function Working() {
  const translate = useTranslate();
  return (
    <View role="status" style={styles.area}>
      <Text style={[texts.heading, styles.centred]}>
        {translate('fendra_app.team_page.complete_face_registration.registering_your_face')}...
      </Text>
      <Image source={icons.loadingBar} style={styles.bar} resizeMode="contain" />
      <Text style={texts.detail}>{translate('fendra_app.team_page.complete_face_registration.usually_takes_few_seconds')}</Text>
    </View>
  );
}

function Ready({ facePath, isOwn, member, capture }: ActionAreaProps) {
  const translate = useTranslate();
  // A face already on file makes this an edit, otherwise a first capture.
  const title = facePath ? 'edit_photo' : 'capture_photo';
  // The reminder is for other people who have no face yet and whose number is known. `empFace`
  // must be exactly an empty string: while `member` is missing the comparison fails, so nothing is
  // offered, and `contactNumber` can be read without a further check.
  const canRemind = !isOwn && member?.empFace === '' && member.contactNumber !== '';
  return (
    <View style={styles.area}>
      <FaceButton
        title={translate(`fendra_app.team_page.complete_face_registration.${title}`)}
        icon={icons.camera}
        onPress={capture}
      />
      {canRemind && <SmsAlert phoneNumber={member.contactNumber} />}
    </View>
  );
}

/** The service has refused without a word of its own. */
const isWordless = (failure: unknown) => statusOf(failure) !== undefined && !wordsOf(failure);

/**
 * `registeredAt` alone decides between success and failure; `failure` is read only when it is
 * missing.
 */
function Outcome({ registeredAt, failure, capture }: Result & Pick<ActionAreaProps, 'capture'>) {
  const translate = useTranslate();
  // Stands in when the service answered with a status but no words. A failure without a status is
  // passed to `Refusal` as it is.
  const wordless = translate('fendra_app.team_page.complete_face_registration.something_went_wrong!');
  // `as const` keeps the exact strings, so the translation keys built from them can be checked by
  // type. After a success the button offers an edit, after a failure another try.
  const [title, picture, again] = registeredAt
    ? (['face_registration_successful', icons.successTick, 'edit_photo'] as const)
    : (['face_registration_failed', icons.warningIcon, 'try_again'] as const);
  return (
    <View style={styles.area}>
      <Text role="status" style={[texts.heading, styles.centred]}>
        {translate(`fendra_app.team_page.complete_face_registration.${title}`)}
      </Text>
      <Image source={picture} style={styles.mark} />
      {registeredAt ? (
        <Text style={texts.detail}>{dayjs(registeredAt).format('DD MMM YYYY, hh:mm A')}</Text>
      ) : (
        <Refusal failure={isWordless(failure) ? wordless : failure} />
      )}
      <FaceButton title={translate(`fendra_app.team_page.complete_face_registration.${again}`)} onPress={capture} />
    </View>
  );
}

/**
 * The four views share `area`, so the content keeps its alignment and spacing when one replaces
 * another.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: size[12] },
  centred: { textAlign: 'center' },
  mark: { width: size[48], height: size[48] },
  bar: { width: size[200], height: size[10] },
});
