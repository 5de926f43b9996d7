/** An address that a service names can be of any scheme. Only web addresses are fetched or shown. */
export const isWebAddress = (address = '') => /^https?:\/\//i.test(address);
