export { WebPage } from './webPage';
export { cookies } from './cookies';
export type { Cookies, PageState, WebPageHandle, WebPageMessage, WebPageProps } from './types';
