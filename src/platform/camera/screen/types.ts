import type { Ref } from 'react';
import type { Picture } from '../capture';
import type { Face } from '../framing';
import type { Area } from '../geometry';
import type { Facing } from '../visit';

export interface Sight extends Picture {
  /** Absent when they couldn't be looked for. */
  faces?: readonly Face[];
  /** The part that the person sees. */
  inSight: Area;
  /** Whether it shows nothing at all. */
  isDark(): Promise<boolean>;
}

/** How long a press on the button may wait for a good sight, in milliseconds. */
export const longestWait = 1000;

export type Trouble = 'denied' | 'missing' | 'busy' | 'notSaved';

/** The phone has no room for the picture that was taken. */
export class NoRoomError extends Error {}

export interface ViewfinderControl {
  /** Takes what the person sees now, with the faces in it: the first good sight within a second, else the last one. */
  take(isGood: (sight: Sight) => boolean): Promise<Sight>;
  /** Stops the preview once a sight is taken. */
  hold(): void;
  goOn(): void;
}

export interface ViewfinderProps {
  ref: Ref<ViewfinderControl>;
  facing: Facing;
  findsEyes: boolean;
  /** Shows the square for one's own face. */
  hasGuide: boolean;
  /** Faces to mark in the preview. */
  marked: readonly Area[];
  onLive(hasOtherCamera: boolean): void;
  onTrouble(trouble: Trouble): void;
  /** Comes for each frame of the preview in which faces were looked for. */
  onSight(sight: Sight): void;
  /**
   * Faces aren't looked for in the preview, so the person presses the button. `findsInPicture` tells whether they are
   * in the picture that is taken.
   */
  onBlind(findsInPicture: boolean): void;
}
