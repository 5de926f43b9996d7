/** A marking's result loads with the page on which it's made, as on the marking page. */
export { default as Tavrel } from './Tavrel';
export { default as LoginStatus } from '../markingResult/LoginStatus';
