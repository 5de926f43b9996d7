/*
 * Draws the pages into a scrolling div through `drawPages`, whose module is loaded only once the
 * effect runs. The effect makes one abort signal per address: a new address or an unmount aborts
 * it, and an error that comes after that is not reported.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { PdfViewProps } from './types';

/** A browser's own view tells of no failure, and phones' browsers have none. */
export function PdfView({ address, onLoad, onError, label, style }: PdfViewProps) {
  const place = useRef<HTMLDivElement>(null);
  const tellLoaded = useEffectEvent(onLoad);
  const fail = useEffectEvent(onError);
  useEffect(() => {
    const isLeft = new AbortController();
    import('./pdfPages.web')
      .then(({ drawPages }) => drawPages(address, place.current!, isLeft.signal, tellLoaded))
      .catch(() => isLeft.signal.aborted || fail());
    return () => isLeft.abort();
  }, [address]);
  return (
    <View style={style}>
      <div ref={place} role="img" aria-label={label} style={{ overflow: 'auto', height: '100%' }} />
    </View>
  );
}
