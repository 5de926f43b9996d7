import { warn } from '../../warn';
import type { Size } from '../geometry';
import { type FindFaces, openFaceFinder } from './faceFinder.web';
import { copyFrame, type Frame, toSight } from './frames.web';
import { longestWait, type Sight, type ViewfinderControl, type ViewfinderProps } from './types';

/** In ms. A press on the button counts for what is seen now, so an older result of the finder isn't used. */
const longestLag = 2000;

/** Leaves the page time to draw. */
const nextFrame = () => new Promise((resolve) => setTimeout(resolve, 16));

interface Lookout extends ViewfinderControl {
  end(): void;
}

type Watcher = Pick<ViewfinderProps, 'onSight' | 'onBlind'>;

/** Looks for faces in one frame after the other, as fast as the device can. */
export function createLookout(
  video: HTMLVideoElement,
  findsEyes: boolean,
  view: () => Size,
  watcher: () => Watcher,
): Lookout {
  let state: 'looking' | 'held' | 'ended' = 'looking';
  let last: (Frame & { sight: Sight }) | undefined;
  let spare: HTMLCanvasElement | undefined;

  const isLooking = () => state === 'looking';

  async function lookOnce(find: FindFaces) {
    const copy = copyFrame(video, spare);
    spare = undefined;
    const faces = await find(copy.frame, copy.frame);
    if (!isLooking()) return;
    spare = last?.frame;
    last = { ...copy, sight: toSight(copy, faces, view()) };
    watcher().onSight(last.sight);
  }

  async function look() {
    try {
      const find = await openFaceFinder(findsEyes);
      while (isLooking()) {
        if (video.videoWidth && !video.paused) await lookOnce(find);
        await nextFrame();
      }
    } catch (error) {
      warn('Faces cannot be found in the preview', error);
      last = undefined;
      if (state !== 'ended') watcher().onBlind(false);
    }
  }

  void look();

  function hold() {
    state = 'held';
    video.pause();
  }

  return {
    hold,
    async take(isGood) {
      const end = Date.now() + longestWait;
      while (isLooking() && last && !isGood(last.sight) && Date.now() < end) await nextFrame();
      hold();
      if (last && Date.now() - last.takenAt < longestLag) return last.sight;
      return toSight(copyFrame(video), undefined, view());
    },
    goOn() {
      state = 'looking';
      void video.play();
      void look();
    },
    end() {
      state = 'ended';
    },
  };
}
