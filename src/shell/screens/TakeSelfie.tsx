/*
 * Shows the hints for a good picture and hands over to the native camera at the press of a button.
 * Mounting already stores a note under `firstCapture`. The press passes the shift, the site and
 * the texts to the camera, then starts a timer that takes this screen off the stack.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { cameraModule } from '@/platform/camera';
import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { useParams } from '@/services/navigation';
import { keyTransitionForNativeCameraText } from '@/services/offline';
import { Button } from '@/ui/kit/buttons/Button';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';

/** In ms. By then the camera's screen covers this one, which can close unseen. */
const returnDelay = 1000;

/** How to take a good picture, before the face camera opens. */
export default function TakeSelfie() {
  const translate = useTranslate();
  const navigation = useNavigation();
  // Missing values get defaults here, an empty string for an id and false for `isOthers`, so the
  // camera call below gets no undefined.
  const { selectedShiftId = '', selectedSiteId = '', isOthers = false } = useParams<'Selfie'>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // Written on mount, whether or not the camera is opened later. A failed write only warns, so
    // the screen stays usable.
    keyValueStore.setItem('firstCapture', '1').catch((error) => warn('The first capture could not be noted', error));
    // Leaving the screen within the delay cancels the pending step back, which would otherwise
    // fire after the screen is gone.
    return () => clearTimeout(timer.current);
  }, []);

  const openCamera = () => {
    const texts = keyTransitionForNativeCameraText();
    cameraModule.navigateToNativeCamera(selectedShiftId, selectedSiteId, isOthers, false, texts, () => undefined);
    // A second press restarts the delay, so that one step back follows instead of two.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => navigation.canGoBack() && navigation.goBack(), returnDelay);
  };

  return (
    <View style={styles.page}>
      <Text style={styles.title}>{translate('fendra_app.dashboard.take_a_selfie')}</Text>
      <Text style={styles.line}>{translate('fendra_app.dashboard.keep_your_head_straight')}</Text>
      <View style={styles.middle}>
        <Image source={icons.openCameraGif} style={styles.picture} />
        <Text style={styles.line}>{translate('fendra_app.dashboard.also_make_sure')}</Text>
        <Text style={styles.line}>{translate('fendra_app.dashboard.there_good_lighting_around_you')}</Text>
      </View>
      <Button title={translate('fendra_app.dashboard.open_camera')} onPress={openCamera} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: size[24], backgroundColor: colors.white },
  title: { ...font.poppinsSemBold, fontSize: size[24], color: colors.navyBlue },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: size[240], height: size[240], marginBottom: size[16] },
  line: { ...font.interMed, fontSize: size[16], lineHeight: size[24], color: colors.grey },
});
