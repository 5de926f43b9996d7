import { StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { colors, font, size } from '@/ui/theme';
import { dashboardStyles } from '../../marking/widgets/dashboardStyles';
import type { SheetPage } from '../useSheet';
import type { SelectionModalProps } from './types';

/** Looks anew for the sites, or for the phone. */
export function RefreshLink({ page, sheet, facts, isLoadingSites }: SelectionModalProps & { page: SheetPage }) {
  const translate = useTranslate();
  const hasArrived = page === 'away' && facts.isValidLocation;
  if (sheet.isRefreshingLocation || hasArrived || !facts.isSiteAssigned) return null;
  return (
    <SmallPressable
      accessibilityRole="button"
      disabled={isLoadingSites}
      onPress={sheet.onSiteOrLocationRefresh}
      style={styles.place}
    >
      <Text style={[styles.text, isLoadingSites && dashboardStyles.disabledText]}>
        {translate(
          page === 'away' ? 'fendra_app.tavrel_and_shifts.refresh_location' : 'fendra_app.tavrel_and_shifts.refresh_site_list',
        )}
      </Text>
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', padding: size[8] },
  text: { color: colors.primaryBlue, ...font.interMed, fontSize: size[14] },
});
