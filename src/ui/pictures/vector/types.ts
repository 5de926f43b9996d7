export type VectorShape = { path: string } | { circle: readonly [x: number, y: number, radius: number] };

export interface VectorProps {
  shapes: readonly VectorShape[];
  size: number;
  color: string;
  /** A light tint inside the lines, for a chosen form. */
  isFilled?: boolean;
}
