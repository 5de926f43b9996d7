/**
 * Gives the camera's views one palette, in which `veil`, `panel` and `cover` are the background at
 * 55, 78 and 90 percent opacity.
 */
export const colours = {
  background: '#0b0f14',
  veil: 'rgba(11, 15, 20, 0.55)',
  cover: 'rgba(11, 15, 20, 0.9)',
  panel: 'rgba(11, 15, 20, 0.78)',
  text: '#ffffff',
  faint: '#b8c2cc',
  good: '#3ddc84',
};
