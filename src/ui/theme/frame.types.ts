/** The area that the app is drawn in, read once at start. */
export interface Frame {
  width: number;
  height: number;
  /** The phone height that lengths grow with. */
  scaleHeight: number;
}
