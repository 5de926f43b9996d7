/*
 * Puts together the screen for one visit: the preview, a hint, the shutter and the notices.
 * `useCapture` holds the state; the viewfinder reports to it through callbacks, and the hint, the
 * marks and the shutter follow from what it returns. Trouble with the camera replaces the whole
 * screen, but while a picture is being saved it only removes the viewfinder.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { hintFor } from '../hint';
import { Notice } from '../Notice';
import type { Visit } from '../visit';
import { HintLine } from './HintLine';
import { RoundButton } from './RoundButton';
import { Shutter } from './Shutter';
import { troubleNotice } from './troubles';
import { useCapture } from './useCapture';
import { Viewfinder } from './Viewfinder';

export default function CameraScreen({ visit }: { visit: Visit }) {
  const { words, takesSeveral, asksForBlink } = visit;
  const { width, height } = useWindowDimensions();
  const [facing, setFacing] = useState(visit.startsWith);
  // Learnt when the preview goes live; until then there is no button for turning.
  const [hasOtherCamera, setHasOtherCamera] = useState(false);
  const { viewfinder, ...camera } = useCapture(visit);
  const { preview, saving, isSaving, framed, isGuided, canPress } = camera;

  // Any other value of `preview` names a trouble, for which `troubleNotice` has the words.
  const trouble = preview === 'opening' || preview === 'live' ? undefined : preview;
  // Shows the camera's trouble only while no picture is being saved.
  if (trouble && saving.state === 'idle') {
    // This return also unmounts the viewfinder, so once `preview` is back at 'opening' a new one
    // starts from the beginning. Hooks must stay above it, because React needs the same ones in
    // each render.
    return <Notice {...troubleNotice(trouble, words, { tryAgain: camera.tryAgain, cancel: visit.cancel })} />;
  }

  const isLive = preview === 'live';
  // The top row with its cancel button is shown only while saving is idle, so the notice for a
  // failure brings its own.
  const hasFailed = saving.state === 'failed';
  // `framing` stays undefined until faces were looked at, and `hintFor` treats that differently
  // from 'nobody'.
  const hint = hintFor({ isLive, isSaving, isGuided, framing: framed?.framing, canPress }, visit);

  // In a window wider than high, the panel stands beside the preview and takes 36% of the width.
  // The shutter's box keeps its height while the button is away, so the hint doesn't jump.
  return (
    <View style={[styles.screen, width > height && styles.lying]}>
      <View style={styles.view}>
        {!trouble && (
          <Viewfinder
            ref={viewfinder}
            facing={facing}
            findsEyes={asksForBlink}
            hasGuide={isGuided}
            marked={framed?.faces ?? []}
            onLive={(hasOther) => {
              // Kept here because `camera.onLive` isn't told about other cameras.
              setHasOtherCamera(hasOther);
              camera.onLive();
            }}
            onTrouble={camera.onTrouble}
            onSight={camera.onSight}
            onBlind={camera.onBlind}
          />
        )}
        {saving.state === 'idle' && (
          <View style={styles.top}>
            <RoundButton icon="cross" label={words.cancel} onPress={visit.cancel} />
            {hasOtherCamera && !isSaving && (
              <RoundButton
                icon="turn"
                label={words.turnCamera}
                onPress={() => setFacing(facing === 'front' ? 'back' : 'front')}
              />
            )}
          </View>
        )}
      </View>
      <View style={[styles.panel, width > height && styles.panelAside]}>
        <HintLine hint={hint} isBusy={isSaving || !isLive || hint.text === words.gettingReady} />
        {camera.hasShutter && (
          <View style={styles.shutter}>
            {isLive && !isSaving && (
              <Shutter
                label={words.takePicture}
                count={takesSeveral ? framed?.faces.length : undefined}
                isEnabled={canPress}
                onPress={camera.take}
              />
            )}
          </View>
        )}
      </View>
      {hasFailed && (
        <Notice
          title={words.notSaved}
          text={words.notSavedHelp}
          buttons={[
            { text: words.tryAgain, onPress: saving.tryAgain },
            { text: words.cancel, onPress: visit.cancel },
          ]}
        />
      )}
    </View>
  );
}

/**
 * `view` grows into whatever room the panel leaves, below or beside it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  lying: { flexDirection: 'row' },
  view: { flex: 1 },
  top: { flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  // The texts lie on their own background, never over the face.
  panel: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  panelAside: { width: '36%' },
  shutter: { height: 80 },
});
