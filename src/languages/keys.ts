import type messages from './messages/en_IN';
import type en_IN from './tables/en_IN';

/** Every text of the app: the closed tree of keys, and the messages beside it. */
type English = typeof en_IN & typeof messages;

type LeafPaths<Node, Path extends string> = {
  [Name in keyof Node & string]: Node[Name] extends string
    ? `${Path}${Name}`
    : LeafPaths<Node[Name], `${Path}${Name}.`>;
}[keyof Node & string];

/** The dotted path of one text: `fendra_app.profile.logout`. */
export type TranslationKey = LeafPaths<English, ''>;

/** What another language's table must fit. An empty text shows in English. */
export type LanguageTable = typeof en_IN;

export type MessageTable = typeof messages;

export type PlaceholderValues = Partial<
  Record<'value' | 'value1' | 'value2' | 'value3' | 'number', string | number | null | undefined>
>;
