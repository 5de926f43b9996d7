/*
 * Shows the captures still waiting to be sent, under a header that explains the weak connection.
 * Rows come straight from the store and go to CaptureList, so a capture that is sent and removed
 * there vanishes here, and the page closes after the last one. Unlike the page of refused
 * captures, its cards get no corner button.
 */
import { StyleSheet, Text, View } from 'react-native';
import { MODULES, useOpenHelp } from '@/features/help';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { HelpButton } from '@/ui/kit/header/HelpIcon';
import { Vector, vectors } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import { CloseButton } from '../shared/CloseButton';
import { CaptureCard } from './CaptureCard';
import { CaptureList } from './CaptureList';

/** The captures that wait for a network. They leave only by being sent. */
export default function OfflineDBScreen() {
  // The same array feeds the pending logs on the dashboard, but here it is unfiltered: one's own
  // captures and those of others appear together.
  const captures = useAppSelector(({ tavrelrvReducer }) => tavrelrvReducer.offlineDataArr);
  return (
    <View style={styles.page}>
      <CaptureList
        captures={captures}
        header={<OfflineHeader />}
        renderCapture={(capture) => <CaptureCard capture={capture} timeColor={colors.green} />}
      />
    </View>
  );
}

/**
 * Returns a fragment so that the closing sentence lies below the grey band instead of inside it,
 * yet still scrolls with the list as part of its header.
 */
function OfflineHeader() {
  const translate = useTranslate();
  const openHelp = useOpenHelp({ module: MODULES.Attendance });
  return (
    <>
      <View style={styles.band}>
        <View style={styles.bar}>
          <CloseButton />
          <View style={styles.offline}>
            <Vector shapes={vectors.offline} size={size[20]} color={colors.navyBlue} />
            <Text accessibilityRole="header" style={styles.title}>
              {translate('fendra_app.tavrel_revamp.offline')}
            </Text>
          </View>
          <HelpButton color={colors.navyBlue} onPress={openHelp} />
        </View>
        <Text style={styles.advice}>{translate('fendra_app.tavrel_revamp.weak_internet_text')}</Text>
      </View>
      <Text style={styles.recorded}>{translate('fendra_app.tavrel_revamp.your_attendance_recorded')}</Text>
    </>
  );
}

/**
 * The bar spreads its three children apart, which puts the close button and the help button at the
 * edges with the title between them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  band: { gap: size[12], padding: size[16], paddingBottom: size[20], backgroundColor: colors.white_grey },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  offline: { flexDirection: 'row', alignItems: 'center', gap: size[8] },
  title: { color: colors.navyBlue, ...font.interSemiBold, fontSize: size[18] },
  advice: {
    textAlign: 'center',
    color: colors.blackFifty,
    ...font.interReg,
    fontSize: size[14],
    lineHeight: size[20],
  },
  recorded: {
    marginVertical: size[20],
    textAlign: 'center',
    color: colors.navyBlue,
    ...font.interSemiBold,
    fontSize: size[16],
  },
});
