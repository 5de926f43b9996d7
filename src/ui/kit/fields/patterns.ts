const word = '[^<>()[\\]\\\\.,;:\\s@"]+';
const localPart = `(?:${word}(?:\\.${word})*|".+")`;
const domain = '(?:\\[\\d{1,3}(?:\\.\\d{1,3}){3}\\]|(?:[a-zA-Z\\d-]+\\.)+[a-zA-Z]{2,})';

/** Ten digits without the country's code. */
export const mobileNumber = /^[6-9]\d{9}$/;

/** Refuses the addresses of some domains. */
export const mailAddressOutside = (domains: readonly string[]) => {
  const names = domains.map((name) => name.replace(/[^\w-]/g, '\\$&'));
  return new RegExp(`^${names.length > 0 ? `(?!.*@(?:${names.join('|')})$)` : ''}${localPart}@${domain}$`);
};

export const mailAddress = mailAddressOutside([]);
