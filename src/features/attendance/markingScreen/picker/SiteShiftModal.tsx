/*
 * Draws a picker sheet: a header, the number of rows, the list, a failure if there is one, and a
 * confirm button. It keeps no state itself. The hook holds the ticked row, the search and the
 * failure; taps and typed text go back into it, and the sheet is drawn from what it then returns.
 * The further pages of sites are split off from the other props, since only the list needs them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { AppButton } from '@/ui/kit/buttons/AppButton';
import { atHand, type FurtherPages } from '@/ui/kit/page/loads';
import { PagedList } from '@/ui/kit/page/PagedList';
import { colors, font, size } from '@/ui/theme';
import type { PickerKind } from '../../marking/types';
import { TroubleNotice } from '../../shared/TroubleNotice';
import { PickerHeader } from './PickerHeader';
import { idOf } from './pickerItems';
import { PickerRow } from './PickerRow';
import { useSiteShift, type PickerProps } from './useSiteShift';

/**
 * Typed as a Record, so a new kind of picker doesn't compile until it has a text here.
 */
const counts: Record<PickerKind, TranslationKey> = {
  SITE: 'fendra_app.tavrel_revamp.sites_detected',
  SHIFT: 'fendra_app.tavrel_revamp.shifts_detected',
  ROLE: 'fendra_app.tavrel_revamp.roles_detected',
};

/** Asks for one site, shift or role. Its owner opens and closes the sheet around it. */
export function SiteShiftModal({ sitePages, ...props }: PickerProps & { sitePages: FurtherPages }) {
  // useSiteShift sets the same default for itself, as it gets the props without this one. The two
  // must agree, or the header and the count would name another kind than the rows show.
  const { type = 'SITE' } = props;
  const translate = useTranslate();
  const picker = useSiteShift(props);
  // Also decides on paging: further pages belong to the screen's own list of sites, so they are
  // left out during a search and for shifts and roles.
  const isSearching = picker.displayState === 'SEARCH';
  return (
    <View style={styles.sheet}>
      <PickerHeader
        type={type}
        isSearching={isSearching}
        isBusy={picker.searchLoading}
        onSearchClick={picker.onSearchClick}
        onTextChange={picker.onSiteTextChange}
        onBack={picker.onBackIconPress}
      />
      {picker.modalArr.length > 0 && (
        <Text style={styles.count}>
          {picker.modalArr.length} {translate(counts[type])}
        </Text>
      )}
      <PagedList
        {...atHand}
        {...(type === 'SITE' && !isSearching && sitePages)}
        role="radiogroup"
        rows={picker.modalArr}
        idOf={(item) => idOf(item) ?? String(item.title)}
        renderItem={({ item }) => <PickerRow item={item} onPick={picker.updateModalArr} />}
        style={styles.list}
      />
      {picker.failure && <TroubleNotice trouble={picker.failure} />}
      <AppButton
        isWide
        text={translate('fendra_app.tavrel_revamp.confirm')}
        showIndicator={picker.isConfirming}
        onClick={picker.onConfirmButtonPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: size[8] },
  count: { color: colors.grey, ...font.interMed, fontSize: size[13] },
  list: { flex: 1 },
});
