/*
 * Offers a text link below the site and away pages that repeats the load behind them. Both pages
 * use the same handler of the sheet, and only the wording differs.
 */
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { size } from '@/ui/theme';
import { dashboardStyles } from '../dashboardStyles';
import type { SheetPage } from '../useSheet';
import type { SelectionModalProps } from './types';

/** Loads the sites again, or checks the phone's position again. */
export function RefreshLink({ page, sheet, facts, isLoadingSites }: SelectionModalProps & { page: SheetPage }) {
  const translate = useTranslate();
  // Arrival counts on the away page alone: on the site page the link stays even when the location
  // is valid.
  const hasArrived = page === 'away' && facts.isValidLocation;
  // Loading sites merely disables the link, while these cases remove it.
  if (sheet.isRefreshingLocation || hasArrived || !facts.isSiteAssigned) return null;
  return (
    <TextButton
      text={translate(
        page === 'away' ? 'fendra_app.tavrel_and_shifts.refresh_location' : 'fendra_app.tavrel_and_shifts.refresh_site_list',
      )}
      disabled={isLoadingSites}
      onPress={sheet.onSiteOrLocationRefresh}
      style={styles.place}
      textStyle={isLoadingSites && dashboardStyles.disabledText}
    />
  );
}

const styles = StyleSheet.create({ place: { alignSelf: 'center', padding: size[8] } });
