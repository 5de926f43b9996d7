/*
 * Draws an icon's path as lines, hidden from screen readers, so the button around it needs a
 * label.
 */
import { Path, Svg } from '../../svg';
import { colours } from '../colours';
import { type IconName, icons } from './icons';

export const Icon = ({ name }: { name: IconName }) => (
  <Svg aria-hidden width={24} height={24} fill="none" stroke={colours.text} strokeWidth={2} strokeLinecap="round">
    <Path d={icons[name]} />
  </Svg>
);
