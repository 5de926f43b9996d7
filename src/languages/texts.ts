import type { PlaceholderValues } from './keys';

/** The texts of a table by their whole path: a name in a path can itself hold dots. */
export type Texts = ReadonlyMap<string, string>;

export function textsByPath(table: object): Texts {
  const texts = new Map<string, string>();
  const collect = (node: object, prefix: string) => {
    for (const [name, child] of Object.entries(node)) {
      if (typeof child === 'string') texts.set(prefix + name, child);
      else collect(child, `${prefix}${name}.`);
    }
  };
  collect(table, '');
  return texts;
}

/** Without a value a placeholder becomes empty. */
export const fillPlaceholders = (text: string, values: PlaceholderValues = {}) =>
  text.replace(/{{(\w+)}}/g, (_, name) => String(values[name as keyof PlaceholderValues] ?? ''));
