/*
 * Tells how a cancel has ended, in green with a tick or in red with the reason. It keeps no time
 * of its own: it shows for as long as its parent draws it, and useCancel drops the result after a
 * moment.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { explainInLines } from '@/ui/kit/feedback/explainFailure';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import type { CancelResult } from './useCancel';

export function CancelBanner({ failure }: CancelResult) {
  const translate = useTranslate();
  // Only undefined means success, so an empty result reads as done. Draw the banner only once
  // there is a result.
  const isDone = failure === undefined;
  // The role decides how a screen reader treats the text: an alert is urgent, a status can wait.
  return (
    <View role={isDone ? 'status' : 'alert'} style={[styles.banner, isDone ? styles.done : styles.failed]}>
      {isDone && <Image source={icons.whiteTick} style={styles.tick} />}
      <Text style={styles.text}>
        {isDone
          ? translate('fendra_app.leaves.your_leave_got_cancelled_successfully')
          : explainInLines(failure, translate)}
      </Text>
    </View>
  );
}

/**
 * Lies over the lower edge of its parent and takes no room, so the content does not move when it
 * comes or goes.
 */
const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: size[16],
    right: size[16],
    bottom: size[16],
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    padding: size[16],
    borderRadius: size[8],
  },
  done: { backgroundColor: colors.green },
  failed: { backgroundColor: colors.warningRed },
  tick: { width: size[16], height: size[16] },
  text: { flex: 1, color: colors.white, ...font.interMed, fontSize: size[14] },
});
