/*
 * Remembers which stretch of the content is visible and scrolls just far enough to show a given
 * part. Two things ask for this: an `Opened` part, through the context, when it is laid out, and
 * the scroll view itself, when it becomes lower while a field has the focus.
 */
import { createContext, useContext, useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, View, type LayoutChangeEvent, type ScrollViewProps, type ViewProps } from 'react-native';
import { size } from '@/ui/theme';
import { focusedField } from './focusedField';

/**
 * The default does nothing, so `Opened` can also be rendered outside a `RevealingScroll`.
 */
const Reveal = createContext<(part: View) => void>(() => undefined);

/** Brings a part of the page into sight, from its top. */
export const useReveal = () => useContext(Reveal);

/** Scrolls to what opens in it, and to what is typed into when the keyboard takes room from it. */
export function RevealingScroll({ ref, children, contentContainerStyle, onScroll, ...more }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  // The visible stretch. A ref, because scrolling must not render the page again.
  const seen = useRef({ top: 0, height: 0 });
  // The component needs the scroll view itself, so the caller's ref is served from the inner one.
  useImperativeHandle(ref, () => scroll.current!);

  // Measured against the content view, not the window, so `top` can be compared with the scroll
  // offset directly.
  const reveal = (part: Pick<View, 'measureLayout'>) =>
    part.measureLayout(content.current!, (_left, top, _width, height) => {
      const { top: seenTop, height: seenHeight } = seen.current;
      const bottom = top + height + size[8];
      // With 0 to 400 visible, a part from 300 whose `bottom` is 510 scrolls to min(300, 110) =
      // 110. If `bottom` were 910, min(300, 510) = 300 would put its top first, as it can't fit
      // whole.
      if (top < seenTop) scroll.current?.scrollTo({ y: top });
      else if (bottom > seenTop + seenHeight) scroll.current?.scrollTo({ y: Math.min(top, bottom - seenHeight) });
    });
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Compared before the new height is stored. The first layout starts from 0 and so never counts
    // as lower, nor does the view growing back.
    const isLower = layout.height < seen.current.height;
    seen.current.height = layout.height;
    const field = focusedField();
    if (isLower && field) reveal(field);
  };
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      {...more}
      ref={scroll}
      onLayout={onLayout}
      onScroll={(event) => {
        seen.current.top = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      <View ref={content} collapsable={false} style={[{ flexGrow: 1 }, contentContainerStyle]}>
        <Reveal.Provider value={reveal}>{children}</Reveal.Provider>
      </View>
    </ScrollView>
  );
}

/** Scrolls its content into sight when it appears. */
export function Opened(props: ViewProps) {
  // Layout also runs when the part changes its size, so one that grows later is revealed again.
  const part = useRef<View>(null);
  const reveal = useReveal();
  return <View {...props} ref={part} onLayout={() => part.current && reveal(part.current)} />;
}
