/**
 * Names the browser's own SVG elements, for use as JSX tags.
 */
export const Svg = 'svg';
export const Path = 'path';
export const Circle = 'circle';
