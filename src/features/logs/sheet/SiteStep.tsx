/*
 * Lets the user pick one site from a list that a search can narrow. The search result is kept here
 * as ids only, while the choice itself goes to the sheet through selectSite. Rows are taken from
 * sites, so their order and names come from there whatever the search returns.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text } from 'react-native';
import { Search } from '@/features/attendance';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { Radio } from './Radio';
import { selectSite } from './sheet';
import type { SheetHandle } from './useSheet';

/** At which site the new log was. */
export function SiteStep({ sheet: { sheet, sites, change } }: { sheet: SheetHandle }) {
  // Undefined means no search result yet, and all sites are listed. An empty array is a result
  // too: it is truthy, so the list becomes empty.
  const [found, setFound] = useState<(string | undefined)[]>();
  return (
    <>
      <Search list={sites} isSelectSite isSelf searchedData={({ filteredData }) => setFound(filteredData?.map(({ siteId }) => siteId))} />
      <FlatList
        role="radiogroup"
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        data={found ? sites.filter(({ siteId }) => found.includes(siteId)) : sites}
        keyExtractor={({ siteId }) => siteId}
        renderItem={({ item: { siteId, siteName } }) => {
          // Compared with the sheet, so a site chosen earlier is still marked when this step opens
          // again.
          const isChosen = siteId === sheet.selectedSiteId;
          return (
            <Pressable
              role="radio"
              aria-checked={isChosen}
              onPress={() => change(selectSite(siteId))}
              style={[styles.row, isChosen && styles.chosen]}
            >
              <Text numberOfLines={2} style={[texts.body, styles.name]}>
                {siteName}
              </Text>
              <Radio isChosen={isChosen} />
            </Pressable>
          );
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    minHeight: size[48],
    paddingHorizontal: size[12],
    paddingVertical: size[8],
    borderRadius: size[8],
  },
  chosen: { backgroundColor: colors.orangeTen },
  name: { flex: 1 },
});
