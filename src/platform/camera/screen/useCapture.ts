import { useEffect, useRef, useState } from 'react';
import { appControl } from '../../app';
import { permissions } from '../../permissions';
import { warn } from '../../warn';
import { createEyeWatch } from '../blink';
import { frameAll, frameAnyway, type Framed, frameOne } from '../framing';
import type { Visit } from '../visit';
import { NoRoomError, type Sight, type Trouble, type ViewfinderControl } from './types';
import { useSaving } from './useSaving';

/** In ms. After this the person may press the button even if no face or blink was found. */
const patience = 15_000;

/** From the first frame to a capture: what is framed, when it is taken, and what to do when it can't be. */
export function useCapture(visit: Visit) {
  const { takesSeveral, asksForBlink } = visit;
  const viewfinder = useRef<ViewfinderControl>(null);
  const [eyes] = useState(createEyeWatch);
  const [preview, setPreview] = useState<'opening' | 'live' | Trouble>('opening');
  const [framed, setFramed] = useState<Framed>();
  /** No faces are looked for in the preview, so that only the button takes a picture. */
  const [isBlind, setIsBlind] = useState(false);
  /** The square shows where the face belongs. Whatever lies in it can be taken for one. */
  const [isGuided, setIsGuided] = useState(!takesSeveral);
  const [hasWaited, setHasWaited] = useState(false);
  const [isTaking, setIsTaking] = useState(false);
  const saving = useSaving(visit);

  const isLive = preview === 'live';
  const isAiming = isLive && !isTaking && saving.state === 'idle';
  const canPress = isAiming && (isBlind || hasWaited || (!asksForBlink && !!framed?.faces.length));

  useEffect(() => {
    if (!isLive) return;
    const timer = setTimeout(() => setHasWaited(true), patience);
    return () => clearTimeout(timer);
  }, [isLive]);

  useEffect(
    () =>
      appControl.onStateChange((state) => {
        if (state === 'background' && isAiming) visit.end();
      }),
    [visit, isAiming],
  );

  useEffect(() => {
    if (preview !== 'denied') return;
    // Tries again when the person comes back, as they may have allowed the camera in the settings.
    return appControl.onStateChange(async (state) => {
      if (state === 'active' && (await permissions.check('camera'))) setPreview('opening');
    });
  }, [preview]);

  const frame = (sight: Sight) => (takesSeveral ? frameAll : frameOne)(sight.faces ?? [], sight.inSight);

  /** Checks whether the picture is all dark, if no face was found. */
  const explain = async (found: Framed, sight: Sight): Promise<Framed> =>
    !found.faces.length && (await sight.isDark()) ? { framing: 'tooDark', faces: [] } : found;

  async function accept(picture: Sight) {
    const found = await explain(frame(picture), picture);
    if (found.faces.length) return saving.save(picture, found.faces);
    const mayGuess = found.framing !== 'tooDark' && (!picture.faces || hasWaited);
    if (mayGuess && isGuided) return saving.save(picture, frameAnyway(picture.faces ?? [], picture.inSight));
    setFramed(found);
    if (mayGuess) setIsGuided(true);
    viewfinder.current?.goOn();
  }

  async function take() {
    setIsTaking(true);
    try {
      const hasOpenEyes = (sight: Sight) => frame(sight).faces.every(({ eyeOpening }) => eyes.areOpen(eyeOpening));
      await accept(await viewfinder.current!.take(hasOpenEyes));
    } catch (error) {
      warn('The camera took no picture', error);
      setPreview(error instanceof NoRoomError ? 'notSaved' : 'busy');
    }
    setIsTaking(false);
  }

  return {
    viewfinder,
    preview,
    saving,
    isSaving: isTaking || saving.state === 'saving',
    framed,
    isGuided,
    canPress,
    hasShutter: !asksForBlink || isBlind || hasWaited,
    take,
    tryAgain: () => setPreview('opening'),
    onLive() {
      if (appControl.state() === 'background') visit.end();
      else setPreview('live');
    },
    onTrouble: setPreview,
    onSight(sight: Sight) {
      const found = frame(sight);
      void explain(found, sight).then(setFramed);
      if (!asksForBlink || !isAiming || !eyes.hasBlinked(found.faces[0]?.eyeOpening)) return;
      viewfinder.current!.hold();
      saving.save(sight, found.faces);
    },
    onBlind(findsInPicture: boolean) {
      // Forgets the last framing only at the first of these reports, as they are repeated.
      if (!isBlind) setFramed(undefined);
      setIsBlind(true);
      if (!findsInPicture) setIsGuided(true);
    },
  };
}
