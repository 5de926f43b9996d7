/*
 * Draws the header that collapses with the scroll position. It keeps no state: the page owns
 * scrollY and sets it, and height and both opacities are derived from that one value, so they
 * can't drift apart. Halfway, at 65, the bar is 135 high and the large title has an opacity of
 * 0.4.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { texts } from '@/ui/kit/page/texts';
import { colors, font, size } from '@/ui/theme';
import { BackArrowIcon, DocImage } from '../pictures';
import { twoLineTitle } from '../twoLineTitle';

interface CollapsibleToolbarProps {
  /** How far the content below has been scrolled. */
  scrollY: Animated.Value;
  /**
   * goBack is passed on detached from its object, so it must work without its own "this".
   */
  navigation: { goBack(): void };
}

/** The offset at which the toolbar has its least height. */
const end = 130;

/** Lies over the content and shrinks as that scrolls: a small title replaces the large one. */
export function CollapsibleToolbarComponent({ scrollY, navigation }: CollapsibleToolbarProps) {
  const translate = useTranslate();
  // Clamping holds the end values, so pulling the list below 0 or scrolling past 130 doesn't
  // stretch the bar or shrink it further.
  const along = (inputRange: number[], outputRange: number[]) =>
    scrollY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  // The large title is gone at about 108, while the small one starts at about 87, so they
  // cross-fade for a short stretch.
  const opacity = along([0, end / 1.2], [1, 0]);
  return (
    <Animated.View style={[styles.bar, { height: along([0, end], [200, 70]) }]}>
      <View style={styles.top}>
        <SmallPressable
          accessibilityRole="button"
          accessibilityLabel={translate('fendra_app.login_status.back')}
          onPress={navigation.goBack}
        >
          <BackArrowIcon />
        </SmallPressable>
        <Animated.Text aria-hidden style={[texts.title, { opacity: along([(end * 2) / 3, end], [0, 1]) }]}>
          {translate('fendra_app.document_center.my_documents')}
        </Animated.Text>
      </View>
      <Animated.View style={[styles.lower, { opacity }]}>
        <Animated.Text accessibilityRole="header" style={styles.title}>
          {twoLineTitle(translate)}
        </Animated.Text>
        <DocImage />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The lower part is pinned to the bottom and slides over the top row as the bar shrinks to 70;
 * without pointerEvents "none" it would take the presses meant for the back button.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0, overflow: 'hidden', backgroundColor: colors.babyPink },
  top: { flexDirection: 'row', alignItems: 'center', gap: size[12], height: 70, paddingHorizontal: size[16] },
  lower: {
    position: 'absolute',
    bottom: 16,
    left: 40,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  title: { flexShrink: 1, color: colors.navyBlue, ...font.interBold, fontSize: size[28] },
});
