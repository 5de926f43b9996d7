import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { Button } from '@/ui/kit/buttons/Button';
import { Search } from '@/ui/kit/fields/Search';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { useKeyboardHeight } from '@/ui/kit/overlays/useKeyboardHeight';
import { PagedList } from '@/ui/kit/page/PagedList';
import { texts } from '@/ui/kit/page/texts';
import { TabRow } from '@/ui/kit/tabs/TabRow';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import type { PermittedTags, TagKind } from '../service/tags';
import type { TagRecord, TeamFilterSelection } from '../types';
import { countFilters, isChosen, isSameSelection, noFilters, toggle } from './filterSelection';
import { useTagOptions } from './useTagOptions';

interface TeamFiltersProps {
  openFilterSlider: boolean;
  onCloseFilterSlider: (isOpen: false) => void;
  onApplyFilter: (selection: TeamFilterSelection) => void;
  /** What is in force. */
  currentFilter: TeamFilterSelection;
  /** The sites and roles to choose from. */
  permitted: PermittedTags;
}

/** Chooses the sites and roles by which a list of members is narrowed. */
export function TeamFilters({ openFilterSlider, ...props }: TeamFiltersProps) {
  const translate = useTranslate();
  const { height } = useWindowDimensions();
  const keyboard = useKeyboardHeight();
  const close = () => props.onCloseFilterSlider(false);
  return (
    <BottomSlider
      isOpen={openFilterSlider}
      isPotrait
      sliderHeight={keyboard ? 0.52 + keyboard / height : 0.7}
      onClose={close}
      outerPress={close}
      label={translate('fendra_app.team_page.my_team_listing.filter')}
      sliderStyles={[styles.sheet, keyboard > 0 && { paddingBottom: keyboard }]}
    >
      <Choice {...props} />
    </BottomSlider>
  );
}

const kinds: Record<TagKind, Record<'label' | 'search' | 'hint', TranslationKey>> = {
  site: {
    label: 'fendra_app.team_page.my_team_listing.sites',
    search: 'fendra_app.team_page.my_team_listing.search_site_name',
    hint: 'fendra_app.team_page.my_team_listing.since_site',
  },
  role: {
    label: 'fendra_app.team_page.my_team_listing.roles',
    search: 'fendra_app.team_page.edit_site_or_role.search_roles_name',
    hint: 'fendra_app.team_page.my_team_listing.since_role',
  },
};

/** Made afresh each time the sheet opens. */
function Choice({ onCloseFilterSlider, onApplyFilter, currentFilter, permitted }: Omit<TeamFiltersProps, 'openFilterSlider'>) {
  const translate = useTranslate();
  const [selection, setSelection] = useState(currentFilter);
  const [kind, setKind] = useState<TagKind>('site');
  const options = useTagOptions(kind, selection[kind], permitted);
  const openTab = (next: TagKind) => {
    if (next === kind) return;
    options.onSearch('');
    setKind(next);
  };
  const apply = () => {
    onApplyFilter(selection);
    onCloseFilterSlider(false);
  };
  return (
    <>
      <View style={styles.handle} />
      <View style={styles.row}>
        <Text accessibilityRole="header" style={[texts.title, styles.fill]}>
          {translate('fendra_app.team_page.my_team_listing.filter')}
        </Text>
        {countFilters(selection) > 0 && (
          <SmallPressable accessibilityRole="button" onPress={() => setSelection(noFilters)}>
            <Text style={[texts.label, styles.link]}>{translate('fendra_app.team_page.regularisation_approvals.clear_all')}</Text>
          </SmallPressable>
        )}
      </View>
      <TabRow
        tabs={(['site', 'role'] as const).map((key) => ({ key, label: translate(kinds[key].label) }))}
        open={kind}
        onPress={openTab}
      />
      <Search
        placeholder={translate(kinds[kind].search)}
        searchedText={options.text}
        handleOnSearch={options.onSearch}
      />
      <PagedList
        {...options.loads}
        rows={options.tags}
        idOf={({ uuid }) => uuid}
        renderItem={({ item }) => (
          <TagRow tag={item} isTicked={isChosen(selection, item)} onPress={() => setSelection(toggle(selection, item))} />
        )}
        extraData={selection}
        placeholder={<LoaderCard loaderType="CHECKBOX" loaderArray={Array.from({ length: 5 })} />}
        empty={options.isTooMany ? <Text style={[texts.detail, styles.hint]}>{translate(kinds[kind].hint)}</Text> : undefined}
        style={styles.fill}
      />
      <View style={styles.row}>
        <View style={styles.fill}>
          <Button
            type="secondary"
            title={translate('fendra_app.team_page.my_team_listing.cancel')}
            onPress={() => onCloseFilterSlider(false)}
            buttonWrapper={styles.cancel}
            titleStyles={styles.cancelText}
          />
        </View>
        <View style={styles.fill}>
          <Button
            title={translate('fendra_app.team_page.my_team_listing.apply')}
            disabled={isSameSelection(selection, currentFilter)}
            onPress={apply}
          />
        </View>
      </View>
    </>
  );
}

interface TagRowProps {
  tag: TagRecord;
  isTicked: boolean;
  onPress: () => void;
}

const TagRow = ({ tag, isTicked, onPress }: TagRowProps) => (
  <Pressable accessibilityRole="checkbox" aria-checked={isTicked} onPress={onPress} style={styles.tag}>
    <Text style={[texts.body, styles.fill]}>{tag.name}</Text>
    <Image source={isTicked ? icons.filledCheckBox : icons.blankCheckBox} style={styles.box} />
  </Pressable>
);

const styles = StyleSheet.create({
  sheet: { gap: size[12], paddingHorizontal: size[16] },
  handle: { alignSelf: 'center', width: size[48], height: size[4], borderRadius: size[2], backgroundColor: colors.lightgreyTwo },
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  fill: { flex: 1 },
  link: { color: colors.primaryBlue, textDecorationLine: 'underline' },
  hint: { paddingVertical: size[16] },
  tag: { flexDirection: 'row', alignItems: 'center', gap: size[12], minHeight: size[48], paddingVertical: size[8] },
  box: { width: size[24], height: size[24] },
  cancel: { paddingVertical: size[16], borderWidth: 1, borderRadius: size[8], borderColor: colors.navyBlue },
  cancelText: { color: colors.navyBlue },
});
