/*
 * Counts the drawn boxes by test ID for several types and block counts: asked for, left to the
 * default, and hidden by default.
 */
import { render, screen } from '@testing-library/react-native';
import { SkeletalLoader } from './SkeletalLoader';

// The last row guards the own-key lookup: an inherited name must draw no boxes.
test.each([
  ['nextShiftCard', { title: 0, content: 1 }, { title: 0, content: 1 }],
  ['shiftDetailsCard', { content: 2 }, { title: 1, content: 2, button: 1 }],
  ['image', undefined, { title: 1, content: 0 }],
  ['constructor', undefined, { title: 0, content: 0 }],
])('a %s placeholder with %j', (type, contentConfig, expected) => {
  render(<SkeletalLoader type={type} contentConfig={contentConfig} />);
  for (const [name, count] of Object.entries(expected)) expect(screen.queryAllByTestId(name)).toHaveLength(count);
});
