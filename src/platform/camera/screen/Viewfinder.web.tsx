/*
 * Shows the camera's stream in a video element, with the guide or the marks of found faces laid
 * over it. `useStream` provides the video's ref, and a lookout made for that video answers the
 * calls that come in through `ref`. Refs hold the newest props and view size, so a render needn't
 * open the stream or the lookout anew.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { areaInSight, guideIn, placePicture, type Size } from '../geometry';
import { colours } from '../colours';
import { Guide, placeIn } from './Guide';
import { createLookout } from './lookout.web';
import type { ViewfinderControl, ViewfinderProps } from './types';
import { useStream } from './useStream.web';

/**
 * Stands for a size that isn't known yet.
 */
const nothing: Size = { width: 0, height: 0 };

export function Viewfinder(props: ViewfinderProps) {
  const { ref, facing, findsEyes, hasGuide, marked } = props;
  const lookout = useRef<ViewfinderControl>(null);
  const latest = useRef(props);
  const viewNow = useRef(nothing);
  const [view, setView] = useState(nothing);
  const [picture, setPicture] = useState(nothing);
  const { video, isMirrored } = useStream(facing, latest);

  // Runs after every render, and before the effect below because it is declared first, so a new
  // lookout finds current values.
  useEffect(() => {
    latest.current = props;
    viewNow.current = view;
  });

  useEffect(() => {
    // Gets functions instead of values, since it outlives many renders and would otherwise keep
    // the props and size of the first.
    const opened = createLookout(video.current!, findsEyes, () => viewNow.current, () => latest.current);
    lookout.current = opened;
    return opened.end;
  }, [video, findsEyes]);

  // Looks up the lookout at each call, as a change of `findsEyes` replaces it.
  useImperativeHandle(ref, () => ({
    take: (isGood) => lookout.current!.take(isGood),
    hold: () => lookout.current!.hold(),
    goOn: () => lookout.current!.goOn(),
  }));

  // Without both sizes `placePicture` would divide by zero; until then the video simply fills the
  // view.
  const isShown = !!picture.width && !!view.width;
  // A picture of 640 by 480 in a view of 400 by 280 becomes 400 by 300 with y at -10, and the view
  // cuts off what sticks out.
  const { x, y, width, height } = isShown ? placePicture(picture, view) : { x: 0, y: 0, ...view };
  const place = { position: 'absolute', left: x, top: y, width, height } as const;
  // Video and overlay are flipped alike, so marks in the picture's own coordinates stay on the
  // faces.
  const mirror = isMirrored ? { transform: 'scaleX(-1)' } : undefined;

  return (
    <View style={styles.view} onLayout={({ nativeEvent }) => setView(nativeEvent.layout)}>
      <video
        ref={video}
        aria-hidden
        muted
        playsInline
        onResize={({ currentTarget }) =>
          setPicture({ width: currentTarget.videoWidth, height: currentTarget.videoHeight })
        }
        style={{ ...place, ...mirror }}
      />
      {isShown && (
        <div aria-hidden style={{ ...place, ...mirror }}>
          {hasGuide && (
            <Guide area={guideIn(areaInSight(picture, view))} picture={picture} isFilled={!!marked.length} />
          )}
          {!hasGuide && marked.map((face, index) => <div key={index} style={{ ...mark, ...placeIn(picture, face) }} />)}
        </div>
      )}
    </View>
  );
}

/**
 * The border counts as part of the face's box, so it doesn't enlarge the mark.
 */
const mark = {
  boxSizing: 'border-box',
  border: `3px solid ${colours.good}`,
  borderRadius: '28%',
  transition: 'all 120ms linear',
} as const;

const styles = StyleSheet.create({
  view: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: colours.background },
});
