/*
 * Draws people, placeholders for their photos and the examples that go with taking one. One face,
 * drawn around its own origin, is moved and scaled into each picture that shows a person, and clip
 * paths cut off what would stick out of the round or framed area. The goggles and the hat are laid
 * over it in canvas coordinates, so they fit only the place and size that takeOff gives the face:
 * whoever moves that face must move them too.
 */
import { drawing, type Drawing } from '../svg';
import { badge, circle, dot, path, tone } from './parts';

/** A friendly face looking at us, 60 wide and 72 high around (x, y). */
const face = (x: number, y: number, size = 1, shirt: string = tone.line) =>
  `<g transform="translate(${x} ${y}) scale(${size})">
    <path d="M-38 70c2-20 16-28 38-28s36 8 38 28v24h-76z" fill="${shirt}"/>
    <path d="M-9 24h18v18a9 9 0 0 1-18 0z" fill="#B5774D"/>
    <circle cx="-26" cy="0" r="6" fill="#B5774D"/><circle cx="26" cy="0" r="6" fill="#B5774D"/>
    <path d="M-26-8c0-20 10-28 26-28s26 8 26 28v10c0 18-12 30-26 30S-26 20-26 2z" fill="${tone.skin}"/>
    <path d="M-28-6c-3-22 8-36 28-36s31 14 28 36c-4-4-6-10-7-15-12 2-28 1-38-3-3 6-6 13-11 18z" fill="${tone.hair}"/>
    <circle cx="-10" cy="0" r="3" fill="${tone.hair}"/><circle cx="10" cy="0" r="3" fill="${tone.hair}"/>
    <path d="M-9 14c5 6 13 6 18 0" fill="none" stroke="${tone.hair}" stroke-width="3" stroke-linecap="round"/>
  </g>`;

/**
 * Four rounded corners of a viewfinder, the same distance from each edge of the canvas. An arm is
 * 20 long, of which the curve takes 8 and the straight part 12. With an inset of 14 the first
 * corner runs from (14, 34) up to (14, 22), bends to (22, 14) and ends at (34, 14); the far sides
 * lie at 146.
 */
const corners = (inset: number, color: string) => {
  const far = 160 - inset;
  const arm = 20;
  return path(
    `M${inset} ${inset + arm}v-${arm - 8}a8 8 0 0 1 8-8h${arm - 8}M${far - arm} ${inset}h${arm - 8}a8 8 0 0 1 8 8v${arm - 8}` +
      `M${far} ${far - arm}v${arm - 8}a8 8 0 0 1-8 8h-${arm - 8}M${inset + arm} ${far}h-${arm - 8}a8 8 0 0 1-8-8v-${arm - 8}`,
    { color, weight: 5 },
  );
};

/**
 * Cuts the content to the largest circle that the canvas holds and leaves the corners transparent.
 * The name serves as the id of the clip path and within url(#...), so it has to be a plain word.
 */
const round = (name: string, content: string, width: number): Drawing =>
  drawing(
    `<defs><clipPath id="${name}"><circle cx="80" cy="80" r="80"/></clipPath></defs><g clip-path="url(#${name})">${content}</g>`,
    width,
    [160, 160],
  );

/**
 * The shoulders end at y 170, below the canvas, so that their lower edge is never seen.
 */
const silhouette = (ground: string, body: string) =>
  `<rect width="160" height="160" fill="${ground}"/><circle cx="80" cy="64" r="27" fill="${body}"/><path d="M24 170c0-40 24-62 56-62s56 22 56 62z" fill="${body}"/>`;

/** What has to come off before the picture is taken. */
const takeOff = (name: string, worn: string): Drawing =>
  drawing(
    `<defs><clipPath id="${name}"><circle cx="76" cy="76" r="72"/></clipPath></defs>${dot(76, 76, 72, tone.ground)}<g clip-path="url(#${name})">${face(76, 82, 1.25, tone.soft)}${worn}</g>${badge('x', 134, 134, tone.red, 20)}`,
    240,
    [160, 160],
  );

/**
 * Fitted to the face of takeOff, whose eyes are at x 63.5 and 88.5 and y 82: that is 76 plus and
 * minus 10 times 1.25. Lenses of radius 15 around 59 and 93 cover both. The strap and the bridge
 * come first, so that the rims hide their ends.
 */
const goggles = path('M38 78h8M106 78h8M72 78h8', { color: tone.hair, weight: 4 }) +
  circle(59, 82, 15, { fill: '#49506E', color: tone.hair, weight: 4 }) +
  circle(93, 82, 15, { fill: '#49506E', color: tone.hair, weight: 4 }) +
  path('m52 82 7-7M86 82l7-7', { color: '#8F97B8', weight: 3 });

/**
 * Centred on x 76 like the face beneath it. The brim is drawn after the crown and covers its lower
 * edge.
 */
const hat = `<path d="M38 66c-4-30 14-46 38-46s42 16 38 46z" fill="${tone.orange}"/><path d="M28 66c28-9 68-9 96 0" fill="none" stroke="#D96A06" stroke-width="9" stroke-linecap="round"/>`;

/**
 * Drawn around its own origin, unlike the goggles and the hat, as two pictures use it on faces of
 * different size. It reaches from 10 above that point to 30 below it: at (76, 102) and size 1.2
 * that is y 90 to 138, which hides the mouth at 99.5 and leaves the eyes at 82 free.
 */
const mask = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${path('M-26-2l-8-8M26-2l8-8M-22 18l-10-2M22 18l10-2', { color: '#8FB9E6', weight: 2.5 })}<path d="M-25-4c8-2 17-6 25-6s17 4 25 6v14c0 12-12 20-25 20s-25-8-25-20z" fill="#DDEBFA" stroke="#8FB9E6" stroke-width="2.5"/>${path('M-16 6h32M-15 14h30', { color: '#8FB9E6', weight: 2 })}</g>`;

export const peoplePictures: Record<string, Drawing> = {
  userPlaceholder: round('u', silhouette('#DCE2F4', '#8C9BD6'), 300),
  userPlaceholderGreyRound: round('g', silhouette('#E6E8EC', '#A9AEB8'), 180),
  facePlaceholder: drawing(
    `<rect width="160" height="160" rx="16" fill="#EEF1FA"/>${circle(80, 64, 26, { fill: '#B9C3EA', color: 'none' })}<path d="M34 140c0-32 20-42 46-42s46 10 46 42z" fill="#B9C3EA"/>${corners(14, tone.line)}`,
    360,
    [160, 160],
  ),
  registrationPlaceholder: drawing(
    `${corners(8, tone.line)}<ellipse cx="80" cy="76" rx="38" ry="48" fill="${tone.ground}" stroke="${tone.line}" stroke-width="3" stroke-dasharray="8 8" stroke-linecap="round"/>${path('M66 68v6M94 68v6M64 92c8 9 24 9 32 0')}`,
    360,
    [160, 160],
  ),
  maleAvatar: round('m', `<rect width="160" height="160" fill="#CFE6F7"/>${face(80, 76, 1.2, tone.line)}`, 180),
  femaleAvatar: round(
    'f',
    `<rect width="160" height="160" fill="#FBDDE3"/><path d="M42 128c-8-30-8-90 38-90s46 60 38 90z" fill="${tone.hair}" stroke="${tone.hair}" stroke-width="10" stroke-linejoin="round"/>${face(80, 78, 1.15, '#C2457A')}`,
    180,
  ),
  samplePhoto: drawing(
    `<defs><clipPath id="s"><rect x="6" y="6" width="148" height="148" rx="14"/></clipPath></defs><g clip-path="url(#s)"><rect width="160" height="160" fill="#DCEBF8"/><circle cx="80" cy="70" r="58" fill="#EEF6FC"/>${face(80, 84, 1.2)}</g><rect x="6" y="6" width="148" height="148" rx="14" fill="none" stroke="white" stroke-width="6"/>${badge('check', 136, 134, tone.green)}`,
    480,
    [160, 160],
  ),
  goggles: takeOff('goggles', goggles),
  hat: takeOff('hat', hat),
  mask: takeOff('mask', mask(76, 102, 1.2)),
  faceWithMask: round('w', `<rect width="160" height="160" fill="#DFEFFA"/>${face(80, 80, 1.1, tone.soft)}${mask(80, 97, 1.05)}`, 120),
  /** A face in the frame, in good light. */
  openCameraGif: drawing(
    `${dot(74, 86, 70, tone.ground)}<defs><clipPath id="o"><rect x="24" y="24" width="112" height="109" rx="6"/></clipPath></defs>
    <g transform="translate(2 14) scale(.9)"><g clip-path="url(#o)">${face(80, 80, 1.02)}</g>${corners(16, tone.line)}</g>
    ${dot(140, 20, 10, tone.yellow)}${path('M140 2v.01M140 38v.01M122 20h.01M158 20h.01M127 7v.01M153 33v.01M153 7v.01M127 33v.01', { color: tone.yellow, weight: 4 })}`,
    480,
    [160, 160],
  ),
};
