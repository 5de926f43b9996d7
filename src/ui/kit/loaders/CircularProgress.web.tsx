/*
 * Draws the same `ring` attributes with the browser's own SVG elements, hidden from screen
 * readers.
 */
import { ring, type CircularProgressProps } from './ring';

export function CircularProgress(props: CircularProgressProps) {
  const { frame, track, arc } = ring(props);
  return (
    <svg {...frame} aria-hidden style={{ display: 'block' }}>
      <circle {...track} />
      <circle {...arc} />
    </svg>
  );
}
