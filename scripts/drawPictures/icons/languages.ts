/*
 * Draws round flags from simple SVG pieces. Stripes and stars are placed in a square of 36 units,
 * and a shared frame cuts them to a circle and adds a faint outline, so the flags themselves
 * needn't care about the round edge.
 */
import { drawing, type Drawing } from '../svg';

/**
 * The name becomes the id of the clip path. It should differ for each flag, because ids clash when
 * several SVGs stand in one page. The outline runs from 16.7 to 17.7 and so covers the cut edge at
 * 17.
 */
const round = (name: string, stripes: string): Drawing =>
  drawing(
    `<defs><clipPath id="${name}"><circle cx="18" cy="18" r="17"/></clipPath></defs><g clip-path="url(#${name})">${stripes}</g><circle cx="18" cy="18" r="17.2" fill="none" stroke="#050F24" stroke-opacity=".14" stroke-width="1"/>`,
    108,
    [36, 36],
  );

/**
 * A stripe over the full width. The Malay flag stacks 14 of them, each about 2.57 high, and its
 * blue field of 20.57 ends with the eighth.
 */
const band = (color: string, y: number, height: number) => `<rect y="${y}" width="36" height="${height}" fill="${color}"/>`;

/**
 * Walks round the star from its top point, switching between the outer radius and the inner one.
 * With 5 points that makes 10 corners, 36 degrees apart: star(12, 14, 5.4) begins at 12.00,8.60
 * and goes on to an inner corner 2.16 from the middle. A larger inner value makes a fuller star.
 */
const star = (x: number, y: number, radius: number, color: string, points = 5, inner = 0.4) => {
  const corners = Array.from({ length: points * 2 }, (_, corner) => {
    const angle = (Math.PI * corner) / points - Math.PI / 2;
    const reach = corner % 2 ? radius * inner : radius;
    return `${(x + reach * Math.cos(angle)).toFixed(2)},${(y + reach * Math.sin(angle)).toFixed(2)}`;
  });
  return `<polygon points="${corners.join(' ')}" fill="${color}"/>`;
};

/**
 * Each line crosses the whole wheel, so 12 lines turned by 15 degrees show as 24 spokes; they
 * reach 3.8 from the middle and just touch the rim.
 */
const spokes = Array.from({ length: 12 }, (_, spoke) => `<path d="M18 14.2v7.6" transform="rotate(${spoke * 15} 18 18)"/>`).join('');

/** One round flag for each language that the app speaks; the Indian languages share one. */
export const languagePictures: Record<string, Drawing> = {
  iconHindi: round(
    'in',
    `${band('#FF9933', 0, 12)}${band('#FFFFFF', 12, 12)}${band('#138808', 24, 12)}<g stroke="#000080" stroke-width=".5" fill="none"><circle cx="18" cy="18" r="4.2" stroke-width="1"/>${spokes}</g>`,
  ),
  iconEnglish: round(
    'en',
    `${band('#012169', 0, 36)}<path d="M0 0l36 36M36 0 0 36" stroke="#FFFFFF" stroke-width="7"/><path d="M0 0l36 36M36 0 0 36" stroke="#C8102E" stroke-width="2.6"/><path d="M18 0v36M0 18h36" stroke="#FFFFFF" stroke-width="11"/><path d="M18 0v36M0 18h36" stroke="#C8102E" stroke-width="6.4"/>`,
  ),
  iconBahasa: round('id', band('#CE1126', 0, 18) + band('#FFFFFF', 18, 18)),
  iconMalay: round(
    'ms',
    Array.from({ length: 14 }, (_, stripe) => band(stripe % 2 ? '#FFFFFF' : '#CC0001', (stripe * 36) / 14, 36 / 14)).join('') +
      `<rect width="19" height="20.57" fill="#010066"/><circle cx="9.5" cy="12" r="5" fill="#FFCC00"/><circle cx="11" cy="12" r="4.3" fill="#010066"/>${star(13, 12, 3.6, '#FFCC00', 14, 0.5)}`,
  ),
  iconArabic: round('ar', `${band('#00732F', 0, 12)}${band('#FFFFFF', 12, 12)}${band('#000000', 24, 12)}<rect width="11" height="36" fill="#FF0000"/>`),
  iconChinese: round(
    'zh',
    band('#DE2910', 0, 36) +
      star(12, 14, 5.4, '#FFDE00') +
      [
        [20, 8],
        [23, 12],
        [23, 17],
        [20, 21],
      ]
        .map(([x, y]) => star(x, y, 1.9, '#FFDE00'))
        .join(''),
  ),
  iconTaiwan: round(
    'tw',
    `${band('#FE0000', 0, 36)}<rect width="20" height="18" fill="#000095"/>${star(11.5, 10, 6, '#FFFFFF', 12, 0.62)}<circle cx="11.5" cy="10" r="3.5" fill="#000095"/><circle cx="11.5" cy="10" r="2.9" fill="#FFFFFF"/>`,
  ),
};
