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

/** A placeholder whose name isn't among the values stays as it is; one without a value becomes empty. */
export const fillPlaceholders = (text: string, values: PlaceholderValues) =>
  text.replace(/{{(\w+)}}/g, (placeholder, name) =>
    Object.hasOwn(values, name) ? String(values[name as keyof PlaceholderValues] ?? '') : placeholder,
  );
