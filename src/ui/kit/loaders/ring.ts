import { colors } from '@/ui/theme';

export interface CircularProgressProps {
  size: number;
  strokeWidth: number;
  /** From 0 to 100. */
  percentage: number;
}

/** What the track and the arc of a progress ring are drawn with. The turn makes the arc start at the top. */
export function ring({ size, strokeWidth, percentage }: CircularProgressProps) {
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };
  return {
    frame: { width: size, height: size, viewBox: `0 0 ${size} ${size}` },
    track: { ...circle, stroke: colors.darkBlack, strokeOpacity: 0.06 },
    arc: {
      ...circle,
      stroke: colors.highlightBlue,
      // Round ends would show as a dot.
      strokeLinecap: percentage > 0 ? ('round' as const) : ('butt' as const),
      strokeDasharray: `${length}`,
      strokeDashoffset: length - (length * percentage) / 100,
      transform: `rotate(-90 ${size / 2} ${size / 2})`,
    },
  };
}
