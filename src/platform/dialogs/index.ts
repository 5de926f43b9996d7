export { AlertHost } from './AlertHost';
export { dialogs } from './dialogs';
