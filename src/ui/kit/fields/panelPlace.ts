export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

export const panelHeight = 200;
const gap = 2;
const bottomMargin = 18;

/** Where a select box's list lies: below the box, or above it where the window ends too soon. */
export function panelPlace({ left, top, width, height }: Box, windowHeight: number): Box {
  const fitsBelow = windowHeight - bottomMargin >= top + height + panelHeight;
  return {
    left,
    top: fitsBelow ? top + height + gap : Math.max(0, top - gap - panelHeight),
    width,
    height: panelHeight,
  };
}
