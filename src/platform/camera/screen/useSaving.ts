/*
 * save puts the picture and its faces in a ref and starts storing them; tryAgain repeats that with
 * what the ref still holds. The state stays 'saving' after a success, as the visit then ends.
 */
import { useRef, useState } from 'react';
import { warn } from '../../warn';
import { discardCapture, type Picture, storeCapture } from '../capture';
import type { Area } from '../geometry';
import type { Visit } from '../visit';

/** Keeps what was taken until it is stored, and hands it over even when the view has gone meanwhile. */
export function useSaving(visit: Visit) {
  const [state, setState] = useState<'idle' | 'saving' | 'failed'>('idle');
  const taken = useRef<{ picture: Picture; faces: readonly Area[] }>(undefined);

  async function tryToSave() {
    // Filled by save, which must therefore come before tryAgain.
    const { picture, faces } = taken.current!;
    setState('saving');
    let capture;
    try {
      capture = await storeCapture(picture, faces);
    } catch (error) {
      warn('A capture could not be saved', error);
      return setState('failed');
    }
    // Asked only after storing, since the person may cancel meanwhile.
    if (visit.isCancelled) return discardCapture(capture);
    try {
      await visit.onCapture(capture);
    } finally {
      // Ends the visit even if the handover fails.
      visit.end();
    }
  }

  return {
    state,
    save(picture: Picture, faces: readonly Area[]) {
      taken.current = { picture, faces };
      void tryToSave();
    },
    tryAgain: () => void tryToSave(),
  };
}
