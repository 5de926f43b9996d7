/** A marking's result loads with the page on which it's made: it opens at once, however bad the network is by then. */
export { default as TavrelScreen } from './TavrelScreen';
export { default as TavrelStatusScreen } from '../runningShift/TavrelStatusScreen';
