/** A path whose slashes belong to it, such as a picture's. */
export class PathText {
  constructor(readonly text: string) {}
}

const encode = (value: unknown) =>
  value instanceof PathText
    ? value.text.split('/').map(encodeURIComponent).join('/')
    : encodeURIComponent(String(value));

/**
 * Joins a service's address with a path. What is put into the path was typed by a person or sent by a service, so
 * it can't change where the request goes: addressOf(config.BASE_EMP_URL)`/org/${orgId}/tags?key=${text}`.
 */
export const addressOf =
  (base: string) =>
  (path: TemplateStringsArray, ...values: unknown[]): string =>
    base + path.reduce((address, text, index) => address + encode(values[index - 1]) + text);

/** A further piece of an address, such as part`&key=${text}`. */
export const part = addressOf('');
