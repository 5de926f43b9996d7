/*
 * Gives the blocking spinner a half-dark backdrop and a rounded, padded box.
 */
import { colors, size } from '@/ui/theme';
import { BlockingSpinner } from './BlockingSpinner';

export const ActivityLoader = ({ isLoading = false }: { isLoading?: boolean }) => (
  <BlockingSpinner isShown={isLoading} dim={colors.black50} boxStyle={{ borderRadius: size[10], padding: size[25] }} />
);
