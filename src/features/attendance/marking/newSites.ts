/** Those of the sites that aren't held yet: whoever walks on gets a site with two pages. */
export function newSites<Entry extends { siteId: string }>(sites: readonly Entry[], held: readonly Entry[]): Entry[] {
  const known = new Set(held.map(({ siteId }) => siteId));
  return sites.filter(({ siteId }) => !known.has(siteId));
}
