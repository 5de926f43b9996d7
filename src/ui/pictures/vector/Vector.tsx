import { Circle, Path, Svg } from '@/platform/svg';
import type { VectorProps } from './types';

/** A browser would squash the picture beside a long text. */
const wholeSize = { flexShrink: 0 };

/** Draws the app's own line pictures, 24 units wide and high. */
export const Vector = ({ shapes, size, color, isFilled }: VectorProps) => (
  <Svg
    aria-hidden
    width={size}
    height={size}
    viewBox="0 0 24 24"
    stroke={color}
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
    fill={isFilled ? color : 'none'}
    fillOpacity={0.18}
    style={wholeSize}
  >
    {shapes.map((shape, index) =>
      'path' in shape ? (
        <Path key={index} d={shape.path} />
      ) : (
        <Circle key={index} cx={shape.circle[0]} cy={shape.circle[1]} r={shape.circle[2]} />
      ),
    )}
  </Svg>
);
