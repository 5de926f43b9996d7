/*
 * Keeps newly opened parts of a long form in sight. The scroll view passes a function down by
 * context; an opened part calls it with its own view whenever it's laid out, and the form scrolls
 * if the part ends below the visible area.
 */
import { createContext, useContext, useRef, type ReactNode } from 'react';
import { ScrollView, View, type ViewProps } from 'react-native';
import { size } from '@/ui/theme';

/**
 * Outside a form scroll, opening a part does nothing.
 */
const Reveal = createContext<(part: View) => void>(() => undefined);

/** Holds a form that is higher than the sheet, and scrolls to what opens in it. */
export function FormScroll({ children }: { children: ReactNode }) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  // A ref and not state: it changes with every scroll event and must not draw the form again.
  const seen = useRef({ top: 0, height: 0 });

  const reveal = (part: View) =>
    part.measureLayout(content.current!, (_left, top, _width, height) => {
      // In a sheet 500 high at the top, a part from 450 with its bottom at 560 scrolls to 60, just
      // enough to show it. With its bottom at 1000 it scrolls to 450, so a part too high for the
      // sheet shows from its top.
      const bottom = top + height + size[8];
      if (bottom <= seen.current.top + seen.current.height) return;
      scroll.current?.scrollTo({ y: Math.min(top, bottom - seen.current.height) });
    });
  // The inner view must not be collapsed, or Android may have no native view to measure against.
  return (
    <ScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => (seen.current.top = nativeEvent.contentOffset.y)}
      onLayout={({ nativeEvent }) => (seen.current.height = nativeEvent.layout.height)}
      style={{ flex: 1 }}
    >
      <View ref={content} collapsable={false}>
        <Reveal.Provider value={reveal}>{children}</Reveal.Provider>
      </View>
    </ScrollView>
  );
}

/** A part of the form that comes into sight when it opens. */
export function Opened(props: ViewProps) {
  const part = useRef<View>(null);
  const reveal = useContext(Reveal);
  return <View {...props} ref={part} onLayout={() => part.current && reveal(part.current)} />;
}
