/*
 * Draws a faint full circle and over it an arc as long as the percentage. The arc is a single dash
 * of the circle's whole length, pushed back by the part still to come.
 */
import { Circle, Svg } from '@/platform/svg';
import { colors } from '@/ui/theme';

interface CircularProgressProps {
  size: number;
  strokeWidth: number;
  /** From 0 to 100. */
  percentage: number;
}

export function CircularProgress({ size, strokeWidth, percentage }: CircularProgressProps) {
  // A stroke lies half on each side of its line, so this keeps it within the square: size 40 and
  // stroke 4.8 give 17.6.
  const radius = (size - strokeWidth) / 2;
  // About 110.6 for that radius. At 25 percent the offset is 82.9, which leaves 27.6 drawn.
  const length = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };
  return (
    <Svg aria-hidden width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
      <Circle {...circle} stroke={colors.darkBlack} strokeOpacity={0.06} />
      <Circle
        {...circle}
        stroke={colors.highlightBlue}
        strokeLinecap={percentage > 0 ? 'round' : 'butt'} // round ends would show as a dot
        strokeDasharray={`${length}`}
        strokeDashoffset={length - (length * percentage) / 100}
        transform={`rotate(-90 ${size / 2} ${size / 2})`} // from the top
      />
    </Svg>
  );
}
