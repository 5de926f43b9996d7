import { CameraView } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { permissions } from '../../permissions';
import { guideIn, type Size } from '../geometry';
import { colours } from '../colours';
import { Guide } from './Guide';
import { lookAt } from './photo.native';
import { longestWait, type ViewfinderProps } from './types';

/** Faces are found in the photo that was taken, not in the preview. */
export function Viewfinder({ ref, facing, hasGuide, onLive, onTrouble, onBlind }: ViewfinderProps) {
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
        const photo = await camera.current!.takePictureAsync({ quality: 0.9, shutterSound: false });
        const sight = await lookAt({ ...photo, takenAt }, view!);
        if (!isGood(sight) && Date.now() < end) continue;
        await camera.current!.pausePreview();
        return sight;
      }
    },
    hold: () => void camera.current?.pausePreview(),
    goOn: () => void camera.current?.resumePreview(),
  }));

  return (
    <View style={styles.view} onLayout={({ nativeEvent }) => setView(nativeEvent.layout)}>
      {isAllowed && (
        <CameraView
          ref={camera}
          facing={facing}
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
