/** Libraries hand out addresses where the app keeps plain paths. */
export const toPath = (pathOrAddress: string): string =>
  pathOrAddress.startsWith('file://') ? decodeURIComponent(pathOrAddress.slice('file://'.length)) : pathOrAddress;

export const toFileAddress = (path: string): string =>
  `file://${toPath(path).split('/').map(encodeURIComponent).join('/')}`;

/** Whether it can be shown and fetched as it stands: "https:", "data:", "blob:", "content:". */
export const isAddress = (path: string): boolean => /^(?!file:)[a-z]+:/i.test(path);
