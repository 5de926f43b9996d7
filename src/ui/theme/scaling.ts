import { frame } from './frame';

const referenceWidth = 375;
const referenceHeight = 667;

export const deviceWidth = frame.width;
export const deviceHeight = frame.height;

export const normalScale = (length: number) => (length * frame.width) / referenceWidth;

export const normalize = (length: number) => Math.round(normalScale(length));

/** Letter sizes grow with the screen's width, and never get too small to read outdoors. */
export const letterSize = (points: number) => Math.max(12, normalize(points));

export const verticalScale = (length: number) => (length * frame.scaleHeight) / referenceHeight;

export const moderateScale = (length: number, factor = 0.5) =>
  length + (normalScale(length) - length) * factor;
