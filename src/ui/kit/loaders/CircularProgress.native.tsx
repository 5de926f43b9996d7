/*
 * Draws the track and the arc with the native SVG library, from attributes computed by `ring`.
 */
import Svg, { Circle } from 'react-native-svg';
import { ring, type CircularProgressProps } from './ring';

export function CircularProgress(props: CircularProgressProps) {
  const { frame, track, arc } = ring(props);
  return (
    <Svg {...frame}>
      <Circle {...track} />
      <Circle {...arc} />
    </Svg>
  );
}
