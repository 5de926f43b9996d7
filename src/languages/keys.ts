import type en_IN from './tables/en_IN';

type LeafPaths<Node, Path extends string> = {
  [Name in keyof Node & string]: Node[Name] extends string
    ? `${Path}${Name}`
    : LeafPaths<Node[Name], `${Path}${Name}.`>;
}[keyof Node & string];

type GroupPaths<Node, Path extends string> = {
  [Name in keyof Node & string]: Node[Name] extends string
    ? never
    : `${Path}${Name}` | GroupPaths<Node[Name], `${Path}${Name}.`>;
}[keyof Node & string];

type SomeTexts<Node> = {
  [Name in keyof Node]?: Node[Name] extends string ? string : SomeTexts<Node[Name]>;
};

/** The dotted path of one text: `fendra_app.profile.logout`. */
export type TranslationKey = LeafPaths<typeof en_IN, ''>;

/** The dotted path of a group of texts: `fendra_app.document_center`. */
export type TranslationGroup = GroupPaths<typeof en_IN, ''>;

/** What another language's table must fit. A text that is missing or empty shows in English. */
export type LanguageTable = SomeTexts<typeof en_IN>;

export type PlaceholderValues = Partial<
  Record<'value' | 'value1' | 'value2' | 'value3' | 'number', string | number | null | undefined>
>;
