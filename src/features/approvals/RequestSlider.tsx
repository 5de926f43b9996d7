/*
 * Holds the sheet of an opened request in a `BottomSlider`. The slider's own closing and a tap
 * outside it both end in the same `onClose`, and the caller answers by changing `isOpen`.
 */
import type { ReactNode } from 'react';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import type { Applicant } from './types';

interface RequestSliderProps {
  isOpen: boolean;
  /**
   * Only gives the slider its label.
   */
  applicant?: Applicant;
  onClose: () => void;
  /** A `RequestSheet`. */
  children: ReactNode;
}

/** Slides in what a card opens. */
export function RequestSlider({ isOpen, applicant, onClose, children }: RequestSliderProps) {
  return (
    <BottomSlider
      isOpen={isOpen}
      isPotrait
      hasOwnScroll
      sliderHeight={0.7}
      onClose={onClose}
      outerPress={onClose}
      label={applicant?.nameInLowerCase}
    >
      {children}
    </BottomSlider>
  );
}
