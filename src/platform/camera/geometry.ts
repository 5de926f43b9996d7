export interface Size {
  width: number;
  height: number;
}

export interface Area extends Size {
  x: number;
  y: number;
}

export const centreOf = ({ x, y, width, height }: Area) => ({ x: x + width / 2, y: y + height / 2 });

export const holds = (area: Area, { x, y }: { x: number; y: number }) =>
  x >= area.x && x <= area.x + area.width && y >= area.y && y <= area.y + area.height;

/** The part of an area that lies in a picture. */
function clip(area: Area, { width, height }: Size): Area {
  const x = Math.max(0, area.x);
  const y = Math.max(0, area.y);
  return {
    x,
    y,
    width: Math.min(width, area.x + area.width) - x,
    height: Math.min(height, area.y + area.height) - y,
  };
}

export function fitInto(size: Size, longestSide: number): Size {
  const scale = Math.min(1, longestSide / Math.max(size.width, size.height));
  return { width: Math.round(size.width * scale), height: Math.round(size.height * scale) };
}

/** A picture fills the view as long as at least this share of it stays in sight. */
const leastShareInSight = 0.75;

/** Where the whole picture lies on the view; it may reach beyond it. */
export function placePicture(picture: Size, view: Size): Area & { scale: number } {
  const across = view.width / picture.width;
  const down = view.height / picture.height;
  const inner = Math.min(across, down);
  const outer = Math.max(across, down);
  const scale = inner / outer >= leastShareInSight ? outer : inner;
  const width = picture.width * scale;
  const height = picture.height * scale;
  return { x: (view.width - width) / 2, y: (view.height - height) / 2, width, height, scale };
}

/** The part of the picture that the view shows. */
export function areaInSight(picture: Size, view: Size): Area {
  const { x, y, scale } = placePicture(picture, view);
  return clip({ x: -x / scale, y: -y / scale, width: view.width / scale, height: view.height / scale }, picture);
}

/** The same for a preview that fills the view at any cost. The picture of a phone held sideways lies on its side. */
export function areaFilling(picture: Size, view: Size): Area {
  const isLying = picture.width > picture.height !== view.width > view.height;
  const [across, down] = isLying ? [view.height, view.width] : [view.width, view.height];
  const scale = Math.max(across / picture.width, down / picture.height);
  const [width, height] = [across / scale, down / scale];
  return { x: (picture.width - width) / 2, y: (picture.height - height) / 2, width, height };
}

/** The square in which one's own face belongs, within what is in sight. */
export function guideIn({ x, y, width, height }: Area): Area {
  const side = Math.min(width * 0.82, height * 0.62);
  return { x: x + (width - side) / 2, y: y + height * 0.42 - side / 2, width: side, height: side };
}

/**
 * As a share of the face's size. The found box holds little more than the face, but recognising somebody needs hair and
 * chin too.
 */
const margin = 0.2;

export const withMargin = (face: Area, picture: Size): Area =>
  clip(
    {
      x: face.x - face.width * margin,
      y: face.y - face.height * margin,
      width: face.width * (1 + 2 * margin),
      height: face.height * (1 + 2 * margin),
    },
    picture,
  );
