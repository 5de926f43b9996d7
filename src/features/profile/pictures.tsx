/*
 * Gives two shared vector drawings the size and colour the profile uses; the document alone is
 * asked for as filled.
 */
import { Vector } from '@/ui/pictures/vector';
import { idCard, writtenSheet } from '@/ui/pictures/vector/papers';
import { colors, normalScale } from '@/ui/theme';

export const DocumentIcon = () => <Vector shapes={writtenSheet} size={normalScale(40)} color={colors.primaryBlue} isFilled />;
export const OfficialDetailsSvg = () => <Vector shapes={idCard} size={normalScale(24)} color={colors.primaryBlue} />;
