import { useEffect, useState } from 'react';

/** Turns true once somebody has waited so many ms. */
export function useIsLate(patience: number): boolean {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), patience);
    return () => clearTimeout(timer);
  }, [patience]);
  return isLate;
}
