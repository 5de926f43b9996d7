import type { ReactNode } from 'react';

export interface LayerProps {
  children: ReactNode;
  /** Runs for the system's back key. */
  onBack?: () => void;
  /** What a screen reader calls the layer. */
  label?: string;
}
