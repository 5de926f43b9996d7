/*
 * Runs a search page that lies over another page: field on top, optional manager line and filters,
 * then a paged list of results. What is typed stays here as state, while the trimmed text goes to
 * the caller after a pause and the answer comes back through `results`. The caller therefore does
 * the searching, and this code joins the state of the typing with that of the answer to decide
 * between placeholder, rows and the empty picture.
 */
import { useState, type ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { usePause } from '@/ui/kit/fields/usePause';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { PageLayer } from '@/ui/kit/overlays/PageLayer';
import { Empty } from '@/ui/kit/page/Empty';
import type { FurtherPages } from '@/ui/kit/page/loads';
import { PagedList } from '@/ui/kit/page/PagedList';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { SearchField } from './SearchField';
import { Separator } from './Separator';
import { loadsOf, type Answer } from './useAnswer';

interface SearchSliderProps<Row> extends FurtherPages {
  /**
   * While false nothing is mounted, so the typed text is lost on closing and the next opening
   * starts with an empty field.
   */
  isOpen: boolean;
  onClose: () => void;
  /** Runs once typing pauses, with the trimmed text. */
  handleOnSearch: (text: string) => void;
  /** Asks again after a failure. */
  onLoad: () => void;
  /** Missing while nothing is searched for. */
  results?: Answer<readonly Row[]>;
  idOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** The rows are sites, else team members. */
  isSiteSearch?: boolean;
  /** The cross has emptied the field. */
  onResetSearch?: () => void;
  /** Whose people are searched. */
  reportingManagerName?: string;
  /** Stands under the field, with what the search is narrowed by. */
  filters?: ReactElement;
  /**
   * Only picks the picture for an empty result; the words beneath it stay the same.
   */
  hasFilters?: boolean;
}

/** A page over the page, to find a site or a team member. */
export const SearchSlider = <Row,>(props: SearchSliderProps<Row>) =>
  props.isOpen ? (
    <PageLayer onBack={props.onClose}>
      <SearchPage {...props} />
    </PageLayer>
  ) : null;

function SearchPage<Row>({
  onClose,
  handleOnSearch,
  onLoad,
  results,
  idOf,
  renderRow,
  isSiteSearch = false,
  onResetSearch,
  reportingManagerName = '',
  filters,
  hasFilters = false,
  ...pages
}: SearchSliderProps<Row>) {
  const translate = useTranslate();
  const [searchText, setSearchText] = useState('');
  // Trimmed here and not in the field: typing " ann " leaves the spaces visible but searches for
  // "ann". A text of blanks alone reaches the caller as an empty string.
  const { isWaiting, runSoon, drop } = usePause((text) => handleOnSearch(text.trim()));
  const nothingFound = (
    <Empty
      picture={hasFilters ? icons.emptyDataTeams : icons.searchEmpty}
      text={translate('fendra_app.team_page.my_team_listing.no_data_found')}
    />
  );
  // The order of the spreads on the list decides, as later props win: first the paging, then how
  // the answer stands, then the pause. If "an" is answered and the user types on to "ann",
  // `isLoading` is true again although `results` has settled. Without `results` nothing counts as
  // loading, and `empty` stays undefined until something is typed, so a fresh page doesn't claim
  // that nothing was found.
  return (
    <>
      <SearchField
        label={translate(
          isSiteSearch
            ? 'fendra_app.team_page.my_team_listing.search_site_name'
            : 'fendra_app.team_page.my_team_listing.search_employee_name',
        )}
        text={searchText}
        onBack={onClose}
        onChange={(text) => {
          // The field has to follow each keystroke at once; only the search waits.
          setSearchText(text);
          runSoon(text);
        }}
        onClear={() => {
          // A search still waiting for its pause goes first, or it would run after the reset and
          // bring results back for a text that is gone.
          drop();
          setSearchText('');
          onResetSearch?.();
        }}
      />
      {!!reportingManagerName && (
        <Text numberOfLines={1} style={[texts.detail, styles.manager]}>
          {translate('fendra_app.team_page.my_team_listing.searching_in')}{' '}
          <Text style={styles.managerName}>‘{reportingManagerName}’</Text>
        </Text>
      )}
      {filters}
      <PagedList
        {...pages}
        {...(results ? loadsOf(results) : { isLoading: false })}
        {...(isWaiting && { isLoading: true })}
        onLoad={onLoad}
        rows={results?.value ?? []}
        idOf={idOf}
        renderItem={({ item }) => renderRow(item)}
        ItemSeparatorComponent={Separator}
        placeholder={
          <LoaderCard
            loaderType={isSiteSearch ? 'SITE' : 'EMPLOYEE'}
            loaderArray={Array.from({ length: isSiteSearch ? 9 : 8 })}
            isSiteComponent
            containerStyle={styles.loader}
          />
        }
        empty={searchText ? nothingFound : undefined}
      />
    </>
  );
}

const styles = StyleSheet.create({
  manager: { paddingHorizontal: size[16], paddingTop: size[12] },
  managerName: { textTransform: 'capitalize' },
  loader: { paddingHorizontal: size[16] },
});
