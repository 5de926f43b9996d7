import { useEffect, useLayoutEffect, useRef } from 'react';
import { takeBackButton } from '../browserBack';
import { tapGuard } from '../tapGuard';
import { colours } from './colours';
import type { CoverProps } from './types';

/** A browser's own dialog keeps the focus, gives it back, and knows Escape and a phone's back gesture. */
export function FullScreen({ label, onDismiss, children }: CoverProps) {
  const dialog = useRef<HTMLDialogElement>(null);

  useLayoutEffect(() => {
    const opened = dialog.current!;
    opened.showModal();
    tapGuard.start();
    return () => {
      opened.close();
      tapGuard.start();
    };
  }, []);

  useEffect(() => takeBackButton(onDismiss), [onDismiss]);

  return (
    <dialog
      ref={dialog}
      aria-label={label}
      onKeyDown={(event) => event.stopPropagation()} // the screen below has shortcuts of its own
      onCancel={(event) => {
        event.preventDefault();
        onDismiss();
      }}
      onClose={onDismiss}
      style={page}
    >
      {children}
    </dialog>
  );
}

const page = {
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 'none',
  outline: 'none',
  overflow: 'hidden',
  backgroundColor: colours.background,
} as const;
