export { WebPage } from './webPage';
export { cookies } from './cookies';
export { pageScript, tellSteps } from './pageScript';
export type { Cookies, PageState, WebPageHandle, WebPageMessage, WebPageProps } from './types';
