/**
 * Builds an SVG picture of one face or three whose eyes are as far closed as the caller asks. Each
 * head is drawn in its own space 200 wide, out of shapes that take their softness and skin from
 * the filter and gradient that `portrait` defines, so a head can't be used without it. `portrait`
 * then moves and scales the heads into a frame of 480 by 640: a single one is 280 wide with its
 * middle at 240, and three are 144 wide, starting at 16, 168 and 320.
 */
const skin = '#c98f6b';
const shade = '#8d5a3e';
const hair = '#1d1614';

/** An eye at the middle of a 200 by 260 head; `lid` runs from 0, open, to 1, closed. */
const eye = (x: number, lid: number) => {
  // Shrinks evenly as the lid falls: 8.5 when open, 4.25 at half, 0 when closed.
  const opening = 8.5 * (1 - lid);
  // The outline between the lids. A curve goes halfway to its control point, so an open eye
  // reaches from about 115.6 down to 126.25. When closed both curves lie flat on 122, the outline
  // has no area, and the clip hides the white and the iris.
  const almond = `M${x - 17} 122 Q${x} ${122 - opening * 1.5} ${x + 17} 122 Q${x} ${122 + opening} ${x - 17} 122Z`;
  // The clip's id carries `x`, so the two eyes of a head don't share one. Three heads repeat the
  // ids, which does no harm as their outlines are the same.
  return `
    <ellipse cx="${x}" cy="119" rx="25" ry="16" fill="${shade}" opacity=".38" filter="url(#soft)"/>
    <ellipse cx="${x}" cy="117" rx="19" ry="9" fill="${skin}"/>
    <clipPath id="lids${x}"><path d="${almond}"/></clipPath>
    <g clip-path="url(#lids${x})">
      <rect x="${x - 20}" y="100" width="40" height="40" fill="#efe9e4"/>
      <circle cx="${x}" cy="120.5" r="8" fill="#3b2416"/>
      <circle cx="${x}" cy="120.5" r="3.8" fill="#090605"/>
      <circle cx="${x - 2.5}" cy="117.5" r="1.7" fill="#fff"/>
    </g>
    <path d="M${x - 18} 122.5 Q${x} ${121.5 - opening * 1.5 + lid * 3} ${x + 18} 122.5" fill="none" stroke="#24140d"
      stroke-width="${2.6 + lid}" stroke-linecap="round"/>
    <path d="M${x - 15} 125 Q${x} ${126 + opening} ${x + 15} 125" fill="none" stroke="${shade}" stroke-width="1.2"/>
    <path d="M${x - 22} 103 Q${x} 92 ${x + 22} 102" fill="none" stroke="#1f1512" stroke-width="6"
      stroke-linecap="round" opacity=".85"/>`;
};

/**
 * Painted from back to front, and the order matters: the hair lies behind the face, the fringe
 * over it, and the eyes come after both. They stand at 64 and 136, each 36 from the middle at 100.
 */
const head = (lid: number) => `
  <path d="M-30 330 Q-20 262 60 246 L140 246 Q220 262 230 330Z" fill="#2f4a6d"/>
  <path d="M66 205 L66 250 Q100 280 134 250 L134 205Z" fill="${shade}"/>
  <ellipse cx="100" cy="98" rx="88" ry="96" fill="${hair}"/>
  <ellipse cx="17" cy="134" rx="11" ry="21" fill="${shade}"/>
  <ellipse cx="183" cy="134" rx="11" ry="21" fill="${shade}"/>
  <path d="M20 110 C20 40 62 32 100 32 C138 32 180 40 180 110 C180 178 146 236 100 236 C54 236 20 178 20 110Z"
    fill="url(#skin)"/>
  <path d="M22 92 C30 46 66 44 100 50 C134 44 170 46 178 92 C182 20 140 6 100 6 C60 6 18 20 22 92Z" fill="${hair}"/>
  ${eye(64, lid)}${eye(136, lid)}
  <path d="M92 112 Q86 150 84 160 Q100 172 116 160 Q114 150 108 112Z" fill="${shade}" opacity=".28" filter="url(#soft)"/>
  <ellipse cx="100" cy="150" rx="7" ry="12" fill="#fff" opacity=".2" filter="url(#soft)"/>
  <path d="M82 163 Q90 171 100 168 Q110 171 118 163" fill="none" stroke="${shade}" stroke-width="3" stroke-linecap="round"/>
  <ellipse cx="91" cy="165" rx="4" ry="2.2" fill="#3a1f15" opacity=".75"/>
  <ellipse cx="109" cy="165" rx="4" ry="2.2" fill="#3a1f15" opacity=".75"/>
  <path d="M70 193 Q88 184 100 188 Q112 184 130 193 Q112 198 100 196 Q88 198 70 193Z" fill="#8f4338"/>
  <path d="M70 193 Q100 214 130 193 Q112 198 100 196 Q88 198 70 193Z" fill="#b05a4c"/>
  <path d="M70 193 Q100 199 130 193" fill="none" stroke="#4f211a" stroke-width="1.8"/>
  <ellipse cx="100" cy="214" rx="26" ry="5" fill="${shade}" opacity=".4" filter="url(#soft)"/>
  <ellipse cx="48" cy="160" rx="18" ry="15" fill="#c4583f" opacity=".16" filter="url(#soft)"/>
  <ellipse cx="152" cy="160" rx="18" ry="15" fill="#c4583f" opacity=".16" filter="url(#soft)"/>`;

/** Where each head stands: one fills the camera's guide, three stand side by side. */
const places = {
  1: ['translate(100 120) scale(1.4)'],
  3: [0, 1, 2].map((place) => `translate(${16 + place * 152} 220) scale(.72)`),
};

/** A drawing of one person or of three; the detector takes them for faces. */
export const portrait = (lid: number, people: keyof typeof places = 1) => `
<svg xmlns="http://www.w3.org/2000/svg" width="480" height="640">
  <defs>
    <filter id="soft" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="4"/></filter>
    <linearGradient id="wall" x2=".4" y2="1"><stop stop-color="#b9c2c6"/><stop offset="1" stop-color="#77838a"/></linearGradient>
    <radialGradient id="skin" cx=".42" cy=".4" r=".68">
      <stop offset="0" stop-color="${skin}"/><stop offset=".62" stop-color="${skin}"/><stop offset="1" stop-color="${shade}"/>
    </radialGradient>
  </defs>
  <rect width="100%" height="100%" fill="url(#wall)"/>
  ${places[people].map((place) => `<g transform="${place}">${head(lid)}</g>`).join('')}
</svg>`;
