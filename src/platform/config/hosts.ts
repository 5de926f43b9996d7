/** The hosts in a setting that has commas between them. */
export const hostsIn = (setting: string): string[] =>
  setting.split(',').map((host) => host.trim()).filter(Boolean);
