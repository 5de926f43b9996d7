/*
 * Draws the same paths on the web, with the browser's own svg elements.
 */
import { colours } from '../colours';
import { type IconName, icons } from './icons';

export const Icon = ({ name }: { name: IconName }) => (
  <svg aria-hidden width={24} height={24} fill="none" stroke={colours.text} strokeWidth={2} strokeLinecap="round">
    <path d={icons[name]} />
  </svg>
);
