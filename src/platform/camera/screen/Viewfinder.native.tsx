import { CameraView } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { permissions } from '../../permissions';
import { guideIn, type Size } from '../geometry';
import { colours } from '../colours';
import { Guide } from './Guide';
import { lookAt } from './photo.native';
import { longestWait, NoRoomError, type ViewfinderProps } from './types';

/**
 * A cheap phone needs seconds for a picture in full size, and runs short of memory; what is kept of it is far smaller.
 * Where a camera hasn't this size, the next one below is taken.
 */
const sizes = { own: '2048x1536', others: '3264x2448' };

const tellNoRoom = (error: Error & { code?: string }) => {
  throw error.code === 'ERR_WRITE_IMAGE' ? new NoRoomError(error.message) : error;
};

/** Faces are found in the photo that was taken, not in the preview. */
export function Viewfinder({ ref, facing, findsEyes, hasGuide, onLive, onTrouble, onBlind }: ViewfinderProps) {
  const camera = useRef<CameraView>(null);
  const [view, setView] = useState<Size>();
  const [isAllowed, setIsAllowed] = useState(false);

  useEffect(() => {
    void permissions.request('camera').then((isGranted) => {
      if (isGranted) setIsAllowed(true);
      else onTrouble('denied');
    });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- asked once
  }, []);

  useImperativeHandle(ref, () => ({
    async take(isGood) {
      const end = Date.now() + longestWait;
      for (;;) {
        const takenAt = Date.now();
        const photo = await camera.current!.takePictureAsync({ quality: 0.9, shutterSound: false }).catch(tellNoRoom);
        const sight = await lookAt({ ...photo, takenAt }, view!);
        if (isGood(sight) || Date.now() >= end) return sight;
      }
    },
    // Doesn't stop the preview: the phone would take the camera back, and opening it again takes too long for the next
    // press.
    hold: () => undefined,
    goOn: () => undefined,
  }));

  return (
    <View style={styles.view} onLayout={({ nativeEvent }) => setView(nativeEvent.layout)}>
      {isAllowed && (
        <CameraView
          ref={camera}
          facing={facing}
          pictureSize={findsEyes ? sizes.own : sizes.others}
          animateShutter={false}
          onCameraReady={() => {
            onLive(true);
            onBlind(true);
          }}
          onMountError={() => onTrouble('busy')}
          style={StyleSheet.absoluteFill}
        />
      )}
      {hasGuide && view && <Guide area={guideIn({ x: 0, y: 0, ...view })} picture={view} isFilled={false} />}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: colours.background },
});
