import type { ReactNode } from 'react';

export interface LayerProps {
  children: ReactNode;
  /** The system's back key. */
  onBack?: () => void;
  /** What a screen reader calls the layer. */
  label?: string;
}
