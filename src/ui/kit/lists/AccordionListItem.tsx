/*
 * Draws a title row that opens and shuts the contents below it. The owner holds the open state: a
 * press only reports a title or an empty text, and the change comes back as `isOpen`. One progress
 * value from 0 to 1 then drives both the arrow's turn and the height of the contents, and an item
 * that has opened is scrolled into view.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, Image, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { useReveal } from '../page/RevealingScroll';
import { usePresence } from '../usePresence';

export interface AccordionListItemProps {
  title: string;
  isOpen: boolean;
  /** Takes the title when the item is to open, and an empty text when it is to shut. */
  onPress: (title: string) => void;
  containerStyles?: StyleProp<ViewStyle>;
  expandedContainerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The native driver can't animate a height, so the movement runs in JavaScript.
 */
const movement = { duration: 300, easing: Easing.bezier(0.4, 0, 0.2, 1), useNativeDriver: false };

/** Scrolls to the item that opens: another one that shuts above it can move its title out of sight. */
function useRevealWhenOpen(isOpen: boolean) {
  const block = useRef<View>(null);
  const reveal = useReveal();
  // Reads the newest `reveal` without being a dependency, so the effect runs on a change of
  // `isOpen` and not on other renders.
  const showBlock = useEffectEvent(() => block.current && reveal(block.current));
  useEffect(() => {
    if (!isOpen) return;
    // Waits until the movement is over, as the positions still shift while one item grows and
    // another shrinks. An item that is open from the start is revealed too.
    const opening = setTimeout(() => showBlock(), movement.duration);
    // An item that shuts or goes away within the 300 ms is no longer scrolled to.
    return () => clearTimeout(opening);
  }, [isOpen]);
  return block;
}

export function AccordionListItem({
  title,
  isOpen,
  onPress,
  containerStyles,
  expandedContainerStyles,
  children,
}: AccordionListItemProps) {
  const { isShown, progress } = usePresence(isOpen, movement);
  // The full height of the contents, bottom padding included. It is 0 until the first layout, so
  // nothing shows before they are measured; contents that change later are measured again.
  const [height, setHeight] = useState(0);
  const turn = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  // The body's height is progress times measured height: contents 120 high show 60 at half way.
  // `expandedContainerStyles` applies at once with `isOpen` and isn't animated.
  return (
    <View ref={useRevealWhenOpen(isOpen)} style={[styles.block, containerStyles, isOpen && expandedContainerStyles]}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => onPress(isOpen ? '' : title)}
        style={styles.titleRow}
      >
        <Text style={styles.title}>{title}</Text>
        <Animated.View style={{ transform: [{ rotate: turn }] }}>
          <Image source={icons.downArrow} style={styles.arrow} />
        </Animated.View>
      </Pressable>
      <Animated.View style={[styles.body, { height: Animated.multiply(progress, height) }]}>
        <View
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[styles.content, !isShown && styles.hidden]}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * `content` is absolute so that it keeps its natural height for measuring while `body` is cut
 * shorter. Held at the bottom, it shows its lower part first and seems to slide down from under
 * the title. `hidden` takes shut contents out of the layout.
 */
const styles = StyleSheet.create({
  block: {
    width: '100%',
    paddingHorizontal: size[16],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: size[16] },
  title: { width: '95%', flexShrink: 1, color: colors.navyBlue, ...font.interSemiBold, fontSize: size[14] },
  arrow: { width: size[20], height: size[20] },
  body: { overflow: 'hidden' },
  content: { position: 'absolute', bottom: 0, width: '100%', paddingBottom: size[16] },
  hidden: { display: 'none' },
});
