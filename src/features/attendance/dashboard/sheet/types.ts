/*
 * Declares the props that SelectionModal takes and passes on to SitePage, ShiftPage and
 * RefreshLink.
 */
import type { SiteRole } from '@/store/types';
import type { CardFacts } from '../card/cardRules';
import type { DashboardSite } from '../choice/sites';
import type { useSheet } from '../useSheet';

export interface SelectionModalProps {
  facts: CardFacts;
  sites: readonly DashboardSite[];
  /** The sites that the search has found. */
  found: readonly DashboardSite[];
  roles: readonly SiteRole[];
  /**
   * Its roleId may be missing, as the type is partial.
   */
  role?: Partial<SiteRole>;
  isLoadingSites: boolean;
  sheet: ReturnType<typeof useSheet>;
  onModeChange(isSelf: boolean): void;
}
