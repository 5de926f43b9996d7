import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { RefusalDialog } from '@/ui/kit/overlays/RefusalDialog';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

interface PendingViewProps {
  /** The application needs no decision. */
  isApproved: boolean;
  failure: unknown;
  onLeave: () => void;
}

/** Takes the place of the form from the moment it's sent. */
export function PendingView({ isApproved, failure, onLeave }: PendingViewProps) {
  const translate = useTranslate();
  const [title, text] = isApproved
    ? (['leave_applied_and_approved', 'leave_request_approved_check_logs'] as const)
    : (['leave_request_pending', 'leave_request_sending'] as const);
  return (
    <View style={styles.page}>
      <Image source={isApproved ? icons.successLogsApproved : icons.pending} style={styles.picture} resizeMode="contain" />
      <Text accessibilityRole="header" style={[texts.title, styles.centred]}>
        {translate(`fendra_app.leaves.applyforleave.${title}`)}
      </Text>
      <Text style={[texts.detail, styles.centred]}>{translate(`fendra_app.leaves.applyforleave.${text}`)}</Text>
      <RefusalDialog failure={failure} onLeave={onLeave} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: size[12], padding: size[24], backgroundColor: colors.white },
  picture: { width: size[160], height: size[160] },
  centred: { textAlign: 'center' },
});
