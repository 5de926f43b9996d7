import { colors, normalScale } from '@/ui/theme';
import { Vector } from './Vector';
import { vectors } from '.';

/** Ends a row that leads to another page. */
export const ChevronRightGrey = () => (
  <Vector shapes={vectors.chevronRight} size={normalScale(20)} color={colors.text_color_grey} />
);
