import { config } from '@/platform/config';
import { hostsIn } from '@/platform/config/hosts';
import { links } from '@/platform/links';
import { warn } from '@/platform/warn';

/** Where the firm's web app starts, by use. */
const startPages = [
  config.HOMEPAGE_PWA_ENDPOINT,
  config.HOMEPAGE_PWA_FEEDS_ENDPOINT,
  config.HOMEPAGE_PWA_PROFILE_ENDPOINT,
].filter((page) => URL.canParse(page));

const deepLinkHosts = hostsIn(config.DEEP_LINK_HOSTS.toLowerCase());

const folderOf = (address: string) => {
  const { origin, pathname } = new URL(address);
  return `${origin}${pathname}`.replace(/\/?$/, '/');
};
const folders = startPages.map(folderOf);

/** Whether an address is a start page, without a query. */
export const isStartPage = (address?: string) => address !== undefined && startPages.includes(address);

/** Whether a page belongs to the firm's web app: it lies at or below a start page. */
export const isWebAppAddress = (address: string) =>
  URL.canParse(address) && folders.some((folder) => folderOf(address).startsWith(folder));

/** Whether the firm's web app could have sent something from there. */
export const isWebAppOrigin = (origin: string) => startPages.some((page) => new URL(page).origin === origin);

const isDeepLink = (address: string) =>
  /^https?:/i.test(address) && URL.canParse(address) && deepLinkHosts.includes(new URL(address).hostname);

/** Whether an address loads inside the page. Others open in the browser, the dialler or the mail app, or nowhere. */
export function loadsInside(address: string): boolean {
  if (isWebAppAddress(address) || isDeepLink(address)) return true;
  if (/^(https?|tel|mailto):/i.test(address))
    links.open(address).catch((error) => warn('An address could not be opened', error));
  return false;
}

export const withoutQuery = (address: string) => address.split('?')[0]!;

export const randomParameter = () => `var=${Math.random()}`;

/** Adds a parameter that makes the address new to the browser, so that it loads the page anew. */
export const addParameter = (address: string, parameter: string) =>
  `${address}${address.includes('?') ? '&' : '?'}${parameter}`;
