import { colors } from '@/ui/theme';

/** The look of a header while content has scrolled below it. */
export const raised = { backgroundColor: colors.white, elevation: 15, boxShadow: '0 2px 8px rgba(5, 15, 36, 0.15)', zIndex: 1 };
