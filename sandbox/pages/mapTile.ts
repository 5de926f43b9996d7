const size = 256;

/** Streets lie on a grid over the whole world, so they meet at the edges of the tiles. */
interface StreetKind {
  /** Streets of this kind a tile at zoom 16. */
  density: number;
  width: number;
  colour: string;
  edge: string;
}

const streetKinds: StreetKind[] = [
  { density: 4, width: 5, colour: '#ffffff', edge: '#e3e1da' },
  { density: 1, width: 9, colour: '#ffffff', edge: '#d9d6cc' },
  { density: 1 / 4, width: 13, colour: '#fbe7b2', edge: '#e8cf8c' },
];

/** A steady number from 0 to 1 for a street or a block. */
const chance = (...parts: number[]) => {
  const mixed = parts.reduce((sum, part, index) => sum + part * (12.9898 + index * 65.233), 1);
  const noise = Math.sin(mixed) * 43758.5453;
  return noise - Math.floor(noise);
};

/** Positions within a tile of the lines that cross it; each is moved a little so that no grid shows. */
function lines(tile: number, scale: number, density: number): { at: number; number: number }[] {
  const gap = (size * scale) / density;
  const first = Math.floor((tile * size) / gap) - 1;
  const last = Math.ceil(((tile + 1) * size) / gap) + 1;
  return Array.from({ length: last - first + 1 }, (_, index) => first + index).map((number) => ({
    at: (number + (chance(number, density) - 0.5) * 0.5) * gap - tile * size,
    number,
  }));
}

function parks(x: number, y: number, scale: number): string {
  const columns = lines(x, scale, 1);
  const rows = lines(y, scale, 1);
  return columns.slice(1).flatMap((column, i) =>
    rows.slice(1).map((row, j) => {
      const kind = chance(column.number, row.number, 7);
      if (kind > 0.1) return '';
      const [left, top] = [columns[i].at, rows[j].at];
      return `<rect x="${left.toFixed(1)}" y="${top.toFixed(1)}" width="${(column.at - left).toFixed(1)}" height="${(row.at - top).toFixed(1)}" fill="${kind < 0.012 ? '#cfe3ee' : '#dcebd2'}"/>`;
    }),
  ).join('');
}

function streets(x: number, y: number, scale: number): string {
  const shown = streetKinds.filter(({ density }) => (size * scale) / density > 24);
  const drawn = shown.map(({ density, width, colour, edge }) => {
    const path = [
      ...lines(x, scale, density).map(({ at }) => `M${at.toFixed(1)} -20V276`),
      ...lines(y, scale, density).map(({ at }) => `M-20 ${at.toFixed(1)}H276`),
    ].join('');
    const broad = width * Math.min(1.6, Math.max(0.5, scale));
    return { edge: `<path d="${path}" stroke="${edge}" stroke-width="${broad + 2}"/>`, fill: `<path d="${path}" stroke="${colour}" stroke-width="${broad}"/>` };
  });
  return drawn.map(({ edge }) => edge).join('') + drawn.map(({ fill }) => fill).join('');
}

/** A calm street map of nowhere; far from the ground only its colour is left. */
export function mapTile(zoom: number, x: number, y: number): string {
  const scale = 2 ** (zoom - 16);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}">
<rect width="${size}" height="${size}" fill="#f1efe9"/>${scale > 1 / 16 ? parks(x, y, scale) + streets(x, y, scale) : ''}</svg>`;
}
