import { drawing, type Drawing } from '../svg';
import { badge, dot, icon, path, scene, tone } from './parts';

const cheer = path('M44 34l-6-8M116 34l6-8M80 22V12', { color: tone.orange });

const verdict = (mark: string, color: string, halo: string): Drawing =>
  drawing(`${dot(60, 60, 58, halo)}${dot(60, 60, 44, color)}${icon(mark, 60, 60, 52, tone.paper, 'none', 8)}`, 270, [120, 120]);

/** Shown above the outcome of a request. */
export const resultPictures: Record<string, Drawing> = {
  successTick: verdict('check', tone.green, tone.mint),
  wrongTick: verdict('x', tone.red, '#FADADD'),
  pending: scene(icon('clipboard-list', 78, 78, 96, tone.line, tone.paper), badge('clock', 116, 112, tone.orange)),
  sandTimer: scene(icon('hourglass', 80, 80, 92, tone.line, tone.paper), `<path d="M66 112c2-10 8-13 14-18 6 5 12 8 14 18z" fill="${tone.orange}"/>`, dot(80, 82, 2.5, tone.orange)),
  successLogsApproved: scene(icon('clipboard-clock', 78, 78, 96, tone.line, tone.paper), badge('check', 118, 114, tone.green)),
  dustbinBlue: scene(icon('trash-2', 80, 78, 88, tone.line, tone.paper), badge('check', 116, 112, tone.green)),
  handClapIcon: scene(cheer, icon('hands-folded', 80, 84, 84, tone.line, tone.peach)),
  thumbsUp: scene(cheer, icon('thumbs-up', 80, 82, 84, tone.line, tone.peach)),
  iconLocalize: scene(icon('globe', 70, 82, 92, tone.line, tone.paper), badge('languages', 114, 46, tone.orange, 22), badge('check', 112, 116, tone.green)),
};
