import { useEffect, useState, type ReactNode } from 'react';
import { Button } from '@/ui/kit';
import { Sample } from './Sample';

interface OpenerProps {
  name: string;
  draw: (isOpen: boolean, close: () => void) => ReactNode;
  /** In ms; for what the person can't close. */
  closesAfter?: number;
}

/** The sample of what lies over the page. */
export function Opener({ name, draw, closesAfter }: OpenerProps) {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!isOpen || !closesAfter) return;
    const timer = setTimeout(() => setIsOpen(false), closesAfter);
    return () => clearTimeout(timer);
  }, [isOpen, closesAfter]);
  return (
    <Sample name={name}>
      <Button title={`Open ${name}`} onPress={() => setIsOpen(true)} />
      {draw(isOpen, () => setIsOpen(false))}
    </Sample>
  );
}
