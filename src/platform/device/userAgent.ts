/** The more telling ones first: a phone's text also names the system that it descends from. */
const systems: readonly [name: string, pattern: RegExp][] = [
  ['Android', /Android ([\d.]+)/],
  ['iOS', /OS ([\d_]+) like Mac/],
  ['Windows', /Windows NT ([\d.]+)/],
  ['macOS', /Mac OS X ([\d_.]+)/],
  ['ChromeOS', /CrOS \S+ ([\d.]+)/],
  ['Linux', /Linux/],
];

/** What a browser's own description tells of the device below it. */
export function readUserAgent(text: string) {
  const [systemName, pattern] = systems.find(([, known]) => known.test(text)) ?? ['Web', /$/];
  const systemVersion = pattern.exec(text)?.[1]?.replaceAll('_', '.') ?? '';
  const model = /Android [\d.]+; ([^;)]+?)(?: Build\/[^;)]*)?\)/.exec(text)?.[1];
  // Newer browsers say "K" in place of each model.
  const modelName = model && model !== 'K' ? model : `${systemName} browser`;
  return { systemName, systemVersion, modelName };
}
