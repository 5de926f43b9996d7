import type { Framing } from './framing';
import type { Task } from './visit';

interface Situation {
  isLive: boolean;
  isSaving: boolean;
  /** The square is shown. */
  isGuided: boolean;
  /** How the faces of the last frame stand; absent while none was looked at. */
  framing?: Framing;
  /** The button takes a picture now. */
  canPress: boolean;
}

export interface Hint {
  text: string;
  more?: string;
}

/** What to tell the person now. */
export function hintFor(situation: Situation, { words, asksForBlink, isFirst, takesSeveral }: Task): Hint {
  const { isLive, isSaving, isGuided, framing, canPress } = situation;
  const more = canPress ? words.pressButton : undefined;
  if (isSaving) return { text: words.saving };
  if (!isLive || (!framing && !canPress)) {
    return { text: words.gettingReady, more: isFirst ? words.firstTime : undefined };
  }
  // Without a face finder each picture counts as one person's.
  if (!framing && isGuided && takesSeveral) return { text: words.several, more };
  if (!framing && !asksForBlink) return { text: isGuided ? words.keepInSquare : words.othersUnmarked, more };
  if (!framing || framing === 'framed') return asksForBlink ? { text: words.blink_your_eyes, more } : { text: words.pressButton };
  return { text: framing === 'nobody' && !isGuided ? words.othersNobody : words[framing], more };
}
