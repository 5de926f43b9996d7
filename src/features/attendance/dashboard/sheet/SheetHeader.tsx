/*
 * Holds the titles of the sheet's pages and draws the header of the site, shift and role pages.
 * SelectionModal also reads the titles for the slider's label, and LocationPage for its own title.
 */
import { StyleSheet, Text } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import { dashboardStyles } from '../dashboardStyles';
import type { SheetPage } from '../useSheet';

/**
 * The Record type demands a title for each SheetPage, so a new page can't be left without one.
 */
export const sheetTitles: Record<SheetPage, TranslationKey> = {
  role: 'fendra_app.tavrel_and_shifts.select_role_to_mark_attendance',
  site: 'fendra_app.tavrel_and_shifts.select_site_assigned_for_the_day',
  shift: 'fendra_app.tavrel_and_shifts.select_shift_assigned_for_the_day',
  away: 'fendra_app.tavrel_and_shifts.not_near_to_the_selected_site',
};

interface SheetHeaderProps {
  page: SheetPage;
  /** The sheet can't be closed meanwhile. */
  isLoading: boolean;
  onClose(): void;
}

export function SheetHeader({ page, isLoading, onClose }: SheetHeaderProps) {
  const translate = useTranslate();
  const title = translate(sheetTitles[page]);
  // SheetTitle brings the close press with it. While loading, the same title is therefore drawn as
  // plain greyed text without onClose.
  if (!isLoading) return <SheetTitle title={title} onClose={onClose} />;
  return (
    <Text accessibilityRole="header" style={[texts.title, styles.title, dashboardStyles.disabledText]}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { minHeight: size[24] } });
