/** What services name may be anything: only this is fetched or shown. */
export const isWebAddress = (address = '') => /^https?:\/\//i.test(address);
