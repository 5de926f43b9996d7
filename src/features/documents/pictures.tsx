/*
 * Holds the icons of the documents feature as small components without props. Each pairs a set of
 * paths with a fixed colour and a size that normalScale adapts, so callers can't vary them. A
 * change to one of the shapes here shows wherever its component is used.
 */
import { Vector } from '@/ui/pictures/vector';
import { sheet, writtenSheet } from '@/ui/pictures/vector/papers';
import type { VectorShape } from '@/ui/pictures/vector/types';
import { colors, normalScale } from '@/ui/theme';

/** Shapes from Lucide (ISC licence), on 24 by 24 units. */
const shapes = {
  back: [{ path: 'm15 18-6-6 6-6' }],
  files: [
    { path: 'M15 2h-4a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h8a2 2 0 0 0 2-2V8' },
    { path: 'M16.706 2.706A2.4 2.4 0 0 0 15 2v5a1 1 0 0 0 1 1h5a2.4 2.4 0 0 0-.706-1.706z' },
    { path: 'M5 7a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h8a2 2 0 0 0 1.732-1' },
  ],
  folder: [
    {
      path: 'M20 20a2 2 0 0 0 2-2V8a2 2 0 0 0-2-2h-7.9a2 2 0 0 1-1.69-.9L9.6 3.9A2 2 0 0 0 7.93 3H4a2 2 0 0 0-2 2v13a2 2 0 0 0 2 2Z',
    },
  ],
  none: [...sheet, { path: 'm14.5 12.5-5 5' }, { path: 'm9.5 12.5 5 5' }],
  type: [...sheet, { path: 'M11 18h2' }, { path: 'M12 12v6' }, { path: 'M9 13v-.5a.5.5 0 0 1 .5-.5h5a.5.5 0 0 1 .5.5v.5' }],
  download: [{ path: 'M12 15V3' }, { path: 'M21 15v4a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-4' }, { path: 'm7 10 5 5 5-5' }],
} satisfies Record<string, readonly VectorShape[]>;

/**
 * The path runs from (15, 18) to (9, 12) and on to (15, 6): an open stroke that points left.
 */
export const BackArrowIcon = () => <Vector shapes={shapes.back} size={normalScale(28)} color={colors.navyBlue} />;
export const DocImage = () => <Vector shapes={shapes.files} size={normalScale(72)} color={colors.primaryBlue} isFilled />;
export const DocFolderIcon = () => <Vector shapes={shapes.folder} size={normalScale(32)} color={colors.primaryOrange} isFilled />;
/**
 * Two strokes cross on the shared sheet, which marks it as having nothing to show.
 */
export const DocErrorIcon = () => <Vector shapes={shapes.none} size={normalScale(100)} color={colors.blueBlack} isFilled />;
export const DocIcon = () => <Vector shapes={writtenSheet} size={normalScale(18)} color={colors.primaryBlue} />;
/**
 * The three strokes added to the sheet form a letter T.
 */
export const PdfDocIcon = () => <Vector shapes={shapes.type} size={normalScale(18)} color={colors.warningRed} />;
/**
 * A shaft from (12, 3) to (12, 15), a tray below it and an arrowhead with its tip at (12, 15).
 */
export const DownloadIcon = () => <Vector shapes={shapes.download} size={normalScale(24)} color={colors.navyBlue} />;
