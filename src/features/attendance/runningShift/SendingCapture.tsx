import { useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { useIsLate } from '@/ui/kit/useIsLate';
import { colors, font, size } from '@/ui/theme';
import { isLocating } from '../marking/place';
import { FacePicture } from './FacePicture';

/** In milliseconds; by then the capture is safe on the phone. */
const patience = 5000;

/** Says that a face is on its way, and what it waits for when that takes long. */
export function SendingCapture({ facePath }: { facePath: string }) {
  const translate = useTranslate();
  const isSlow = useIsLate(patience);
  const isWithoutPlace = useSyncExternalStore(isLocating.subscribe, isLocating.get);
  return (
    <View style={styles.page}>
      <FacePicture imageData={facePath} />
      <Text accessibilityRole="header" style={styles.title}>
        {translate('fendra_app.login_status.verification_in_progress')}
      </Text>
      <LoaderCard loaderArray={[1]} containerStyle={styles.loader} />
      <Text role="status" style={styles.advice}>
        {isSlow &&
          translate(isWithoutPlace ? 'messages.position.searching' : 'fendra_app.tavrel_revamp.weak_internet_text')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: size[16],
    padding: size[24],
    backgroundColor: colors.white,
  },
  title: { textAlign: 'center', ...font.interBold, fontSize: size[20], color: colors.navyBlue },
  loader: { alignSelf: 'stretch', flexGrow: 0 },
  // Keeps its place, so that nothing moves when the text appears.
  advice: {
    minHeight: size[60],
    textAlign: 'center',
    ...font.interReg,
    fontSize: size[14],
    lineHeight: size[20],
    color: colors.neutralGreyN90,
  },
});
