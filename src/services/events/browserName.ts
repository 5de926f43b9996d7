/** The order counts: a browser's text also names the browsers that it descends from. */
const browsers: readonly [mark: RegExp, name: string][] = [
  [/Firefox/, 'Mozilla Firefox'],
  [/SamsungBrowser/, 'Samsung Internet'],
  [/Opera|OPR/, 'Opera'],
  [/Trident/, 'Microsoft Internet Explorer'],
  [/Edge/, 'Microsoft Edge (Legacy)'],
  [/Edg/, 'Microsoft Edge (Chromium)'],
  [/Safari/, 'Apple Safari'],
];

/** The phone's own script environment has no such text. */
export function returnBrowserName(userAgent = globalThis.navigator?.userAgent ?? '') {
  return browsers.find(([mark]) => mark.test(userAgent))?.[1] ?? 'Google Chrome/Chromium';
}
