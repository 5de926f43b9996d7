/*
 * Renders the site choice of a form from what useSites returns. The checks run in a fixed order: a
 * single site hides the field unless showsSingle is set, other sites give the list, and only
 * without sites does it come to the spinner, the failed row with its retry, or the text that none
 * is assigned.
 */
import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { ChoiceField } from '@/ui/kit/fields/ChoiceField';
import { FailedRow } from '@/ui/kit/page/Failed';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { atomicStyles } from '@/ui/theme/atomicStyles';
import type { useSites } from './useSites';

interface SiteFieldProps {
  found: ReturnType<typeof useSites>;
  label: string;
  placeholder?: string;
  /** Shows the field even for a single site, which needs no choice. */
  showsSingle?: boolean;
  isOpen: boolean;
  onToggle: () => void;
  onSelect: (siteId: string) => void;
}

/** Says why there is no site at all. */
export function SiteField({ found: { sites, siteId, isLoading, error, reload }, showsSingle = false, ...list }: SiteFieldProps) {
  const translate = useTranslate();
  // Hiding the field loses nothing, since useSites has already chosen a single site.
  if (sites.length === 1 && !showsSingle) return null;
  // Sites at hand go before loading and error, so a reload that is running or has failed leaves
  // the list usable.
  if (sites.length > 0)
    return (
      <ChoiceField
        choices={sites.map((site) => ({ key: site.siteId, label: site.siteName }))}
        chosen={siteId}
        valueStyle={atomicStyles.camelCaseText}
        {...list}
      />
    );
  if (isLoading) return <ActivityIndicator color={colors.primaryBlue} style={styles.loading} />;
  if (error) return <FailedRow error={error} onRetry={reload} />;
  return <Text style={texts.error}>{translate('fendra_app.tavrel_and_shifts.not_assigned.not_assigned_any_site')}</Text>;
}

const styles = StyleSheet.create({ loading: { height: size[48] } });
