/*
 * Lists refused captures from the store and lets each be dismissed by hand. The page passes the
 * rows to CaptureList, which draws each through RejectedCapture and closes the page when the array
 * becomes empty. Dismissing goes through deleteImageLogs; the page itself never edits the array,
 * so a card disappears only when the store's rows change.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { warn } from '@/platform/warn';
import { deleteImageLogs } from '@/services/offline';
import { useAppSelector } from '@/store';
import type { CaptureRow } from '@/store/types';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { Vector, vectors } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import { CloseButton } from '../shared/CloseButton';
import { CaptureCard } from './CaptureCard';
import { CaptureList } from './CaptureList';
import { refusalReason } from './captureTexts';

/** The captures that the service refused, each with the reason. */
export default function LogsRejectedPage() {
  // Undefined until the rows have been read, which CaptureList shows as loading rather than as an
  // empty page.
  const captures = useAppSelector(({ tavrelrvReducer }) => tavrelrvReducer.offlineDataArrLogs);
  return (
    <View style={styles.page}>
      <CaptureList
        captures={captures}
        header={<RejectedHeader />}
        renderCapture={(capture) => <RejectedCapture capture={capture} />}
      />
    </View>
  );
}

function RejectedHeader() {
  const translate = useTranslate();
  return (
    <View style={styles.band}>
      <CloseButton />
      <Text accessibilityRole="header" style={styles.title}>
        {translate('fendra_app.tavrel_revamp.past_logs_rejected')}
      </Text>
    </View>
  );
}

/**
 * One refused card with its own dismissal state, so that fading one leaves the others usable. A
 * meaning of 'end' picks the logout text; any other meaning, 'others' included, picks the login
 * text.
 */
function RejectedCapture({ capture }: { capture: CaptureRow }) {
  const translate = useTranslate();
  const [isLeaving, setIsLeaving] = useState(false);
  // Fades the card and disables its cross before the deletion starts, so a second tap can't start
  // another one. Success resets nothing: the card stays faded until its row leaves the list.
  const dismiss = () => {
    setIsLeaving(true);
    deleteImageLogs(capture).catch((error: Error) => {
      warn('A refused capture could not be dismissed', error);
      // After a failure the capture is still listed, so the cross has to work again for another
      // try.
      setIsLeaving(false);
    });
  };
  return (
    <View style={isLeaving && styles.leaving}>
      <CaptureCard
        capture={capture}
        timeColor={colors.blackFifty}
        corner={
          <SmallPressable
            accessibilityRole="button"
            accessibilityLabel={translate('fendra_app.helpAndSupport.close')}
            disabled={isLeaving}
            onPress={dismiss}
            style={styles.cross}
          >
            <Vector shapes={vectors.close} size={20} color={colors.navyBlue} />
          </SmallPressable>
        }
      >
        <Text style={styles.failed}>{translate(`fendra_app.login_status.${capture.meaning === 'end' ? 'logout' : 'login'}_failed`)}</Text>
        <Text style={styles.reason}>{refusalReason(capture.site_shift, translate)}</Text>
      </CaptureCard>
    </View>
  );
}

/**
 * The band's bottom padding of size[60] and its negative margin of size[40] belong together: the
 * first card slides up over the coloured band, while size[20] stays free below the title.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  band: { padding: size[16], paddingBottom: size[60], marginBottom: -size[40], backgroundColor: colors.lightRedBack },
  title: {
    marginTop: size[12],
    textAlign: 'center',
    color: colors.reasonRed,
    ...font.interSemiBold,
    fontSize: size[18],
  },
  leaving: { opacity: 0.5 },
  cross: { position: 'absolute', top: size[16], right: size[16], zIndex: 1 },
  failed: {
    marginTop: size[10],
    paddingHorizontal: size[12],
    paddingVertical: size[4],
    borderRadius: size[16],
    backgroundColor: colors.lightRedBack,
    color: colors.reasonRed,
    ...font.interMed,
    fontSize: size[14],
  },
  reason: {
    marginTop: size[10],
    textAlign: 'center',
    color: colors.reasonRed,
    ...font.interMed,
    fontSize: size[14],
    lineHeight: size[20],
  },
});
