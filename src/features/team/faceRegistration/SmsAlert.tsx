import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import type { Outcome } from '@/services/requests';
import { useAppDispatch } from '@/store';
import { explainInLines } from '@/ui/kit/feedback/explainFailure';
import { texts } from '@/ui/kit/page/texts';
import { useSending } from '@/ui/kit/page/useSending';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { sendFaceRegSms } from '../service/faces';
import { ClosingSheet } from './ClosingSheet';
import { FaceButton } from './FaceButton';

/** Asks the employee by SMS to register the face, and tells whether it went out. */
export function SmsAlert({ phoneNumber }: { phoneNumber: string }) {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const [outcome, setOutcome] = useState<Outcome<boolean>>();
  const isWatched = useRef(false);

  const messageOf = (came: Outcome<boolean>) =>
    'error' in came
      ? explainInLines(came.error, translate)
      : translate('fendra_app.team_page.complete_face_registration.sms_sent_to_the_employee');
  const watch = (isNow: boolean) => {
    isWatched.current = isNow;
    setIsOpen(isNow);
  };
  const { send } = useSending(async () => {
    setOutcome(undefined);
    const came = await dispatch(sendFaceRegSms({ phoneNumber }));
    setOutcome(came);
    if (!isWatched.current) dialogs.toast(messageOf(came)); // the sheet had closed by then
  });
  /** Opens the sheet also while the last message is on its way: the sheet can have closed before the answer. */
  const open = () => {
    watch(true);
    void send();
  };
  const label = translate('fendra_app.team_page.complete_face_registration.send_sms_alert');
  return (
    <>
      <FaceButton title={label} icon={icons.emailIcon} isLight onPress={open} />
      <ClosingSheet isOpen={isOpen} onClose={() => watch(false)} height={0.35} label={label}>
        {outcome ? (
          <>
            <Image source={'error' in outcome ? icons.wrongTick : icons.successTick} style={styles.mark} />
            <Text role={'error' in outcome ? 'alert' : 'status'} style={[texts.heading, styles.text]}>
              {messageOf(outcome)}
            </Text>
          </>
        ) : (
          <View role="progressbar" accessibilityLabel={label} style={styles.waiting}>
            <View style={[styles.mark, styles.circle]} />
            <View style={styles.line} />
          </View>
        )}
      </ClosingSheet>
    </>
  );
}

const styles = StyleSheet.create({
  mark: { width: size[64], height: size[64] },
  text: { textAlign: 'center' },
  waiting: { alignItems: 'center', gap: size[12] },
  circle: { borderRadius: size[32], backgroundColor: colors.lightgreyThree },
  line: { width: size[200], height: size[20], borderRadius: size[10], backgroundColor: colors.lightgreyThree },
});
