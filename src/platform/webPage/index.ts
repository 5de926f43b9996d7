export { WebPage } from './webPage';
export { cookies } from './cookies';
export { pageScript, tellSteps } from './pageScript';
export type { PageState, WebPageHandle, WebPageMessage, WebPageProps } from './types';
