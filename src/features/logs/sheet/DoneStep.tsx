import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import type { SheetHandle } from './useSheet';

type Message = [picture: ImageSourcePropType, title: TranslationKey, text: TranslationKey];

function messageOf({ isAppliedAtOnce, answers }: SheetHandle): Message {
  if (isAppliedAtOnce) {
    return [
      icons.successLogsApproved,
      'fendra_app.attendance_logs.attendance_regularised',
      'fendra_app.attendance_logs.regularised_successfully',
    ];
  }
  if (answers.isCancelled) {
    return [icons.handClapIcon, 'fendra_app.attendance_logs.cancel_request', 'fendra_app.attendance_logs.message_cancelled'];
  }
  return answers.isCreated
    ? [icons.sandTimer, 'fendra_app.attendance_logs.pending_for_approval', 'fendra_app.attendance_logs.message_pending']
    : [icons.dustbinBlue, 'fendra_app.attendance_logs.delete_request', 'fendra_app.attendance_logs.message_delete'];
}

export function DoneStep({ sheet }: { sheet: SheetHandle }) {
  const translate = useTranslate();
  const [picture, title, text] = messageOf(sheet);
  return (
    <View accessibilityLiveRegion="polite" style={styles.middle}>
      <Image source={picture} style={styles.picture} resizeMode="contain" />
      <Text style={[texts.title, styles.text]}>{translate(title)}</Text>
      <Text style={[texts.detail, styles.text]}>{translate(text)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: size[12] },
  picture: { width: size[92], height: size[92] },
  text: { textAlign: 'center' },
});
