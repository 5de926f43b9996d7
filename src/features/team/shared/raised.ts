import { colors } from '@/ui/theme';

/** A header once something has scrolled below it. */
export const raised = { backgroundColor: colors.white, elevation: 15, boxShadow: '0 2px 8px rgba(5, 15, 36, 0.15)', zIndex: 1 };
