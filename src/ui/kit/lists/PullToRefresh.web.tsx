/*
 * Wraps a list in a frame and lowers a disc with a spinner over it as the list is pulled.
 * `usePull` measures the pull and calls `onRefresh`; the owner then sets `refreshing`, which holds
 * the disc in place until it is false again.
 */
import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme';
import type { PullToRefreshProps } from './pullToRefresh.types';
import { usePull } from './usePull';

const discSize = 40;
const restingPlace = 16;

/** The browser's lists have no refresh control of their own. This one follows a finger and a mouse. */
export function PullToRefresh({ refreshing, onRefresh, enabled = true, style, children }: PullToRefreshProps) {
  const frame = useRef<View>(null);
  // Off during a refresh, so a second pull can't start another one.
  const pulled = usePull(frame, { isOff: refreshing || !enabled, onRefresh });
  const isShown = refreshing || pulled > 0;
  // At a pull of 1 the disc is at -39, almost wholly above the frame. At 56, where a release
  // refreshes, it is at 16, its resting place, so it doesn't jump there.
  const top = refreshing ? restingPlace : pulled - discSize;
  // The list must stay the frame's first child, because `usePull` reads the scroll position from
  // that element.
  return (
    <View ref={frame} style={[styles.frame, style]}>
      {children}
      {isShown && (
        <View style={[styles.disc, { transform: [{ translateY: top }] }]}>
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={colors.purpleBlue} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: discSize,
    height: discSize,
    borderRadius: discSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 1px 6px rgba(5, 15, 36, 0.25)',
    pointerEvents: 'none',
  },
});
