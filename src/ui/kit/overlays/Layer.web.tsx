import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { appControl } from '@/platform/app';
import { openModal } from '@/platform/browserModal';
import type { LayerProps } from './layer.types';

const look =
  'position: fixed; inset: 0; width: 100%; height: 100%; max-width: none; max-height: none; margin: 0; padding: 0; ' +
  'border: 0; outline: 0; background: none; display: flex; flex-direction: column; overflow: hidden;';

// The browser dims the page behind a dialog by itself; here that's the content's to decide.
const undimmed = '<style>.layer::backdrop{background:none}</style>';

export function Layer({ children, onBack, label }: LayerProps) {
  const [dialog, setDialog] = useState<HTMLDialogElement>();
  const goBack = useEffectEvent(() => onBack?.());

  useLayoutEffect(() => {
    const element = document.createElement('dialog');
    element.style.cssText = look;
    element.className = 'layer';
    element.innerHTML = undimmed;
    // The layer itself takes the focus, also when something in it that holds no focus is clicked.
    element.tabIndex = -1;
    element.autofocus = true;
    const close = openModal(element, () => goBack());
    const stopListening = appControl.onBackPress(() => true); // the browser's dialog handles the key itself
    // eslint-disable-next-line react-hooks/set-state-in-effect -- a field drawn before the dialog is open can't take the focus
    setDialog(element);
    return () => {
      stopListening();
      close();
    };
  }, []);

  useEffect(() => {
    if (label) dialog?.setAttribute('aria-label', label);
  }, [dialog, label]);

  return dialog && createPortal(children, dialog);
}
