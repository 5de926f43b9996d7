import { useTranslate, type TranslationKey } from '@/languages';
import { FailedPage } from '../page/Failed';
import type { LoadFailure } from '../page/loads';
import { OptionList, type OptionListProps } from './OptionList';

interface SearchedOptionsProps<Entry extends { uuid: string; name: string }>
  extends Pick<OptionListProps<Entry>, 'isTicked' | 'onPress' | 'loaderType'> {
  /** The options, and the search among them. */
  found: {
    text: string;
    onSearch: (text: string) => void;
    isLoading: boolean;
    failure: LoadFailure;
    onRetry: () => void;
    /** There are too many to list. */
    needsSearch: boolean;
    options: readonly Entry[];
  };
  words: Record<'search' | 'hint', TranslationKey>;
}

/** The options of a filter that the service searches once there are too many to list. */
export function SearchedOptions<Entry extends { uuid: string; name: string }>({ found, words, ...list }: SearchedOptionsProps<Entry>) {
  const translate = useTranslate();
  if (found.failure) return <FailedPage error={found.failure} onRetry={found.onRetry} />;
  return (
    <OptionList
      {...list}
      placeholder={translate(words.search)}
      searchedText={found.text}
      onSearch={found.onSearch}
      isLoading={found.isLoading}
      note={found.needsSearch ? translate(words.hint) : undefined}
      options={found.options}
      idOf={({ uuid }, index) => uuid || String(index)}
    />
  );
}
