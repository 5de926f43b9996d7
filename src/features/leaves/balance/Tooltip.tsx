/*
 * Measures where the icon stands at the moment of the press and opens a bubble above it. The
 * measured place is also the open state: while it is undefined, no layer is drawn. A touch outside
 * or the back action clears it, and the next press measures again.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { Layer } from '@/ui/kit/overlays/Layer';
import { Outside } from '@/ui/kit/overlays/Outside';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';

/**
 * Used both for the clamping and for the bubble's style; the two must stay equal, or the bubble
 * would leave the window or sit off its icon.
 */
const width = size[200];

/** An "i" that shows an explanation in a bubble, until something else is touched. */
export function Tooltip({ text }: { text: string }) {
  // The wrapper exists to be measured. Without collapsable={false}, Android may flatten it away
  // and leave nothing to measure.
  const icon = useRef<View>(null);
  const window = useWindowDimensions();
  const [place, setPlace] = useState<{ left: number; bottom: number }>();
  // The bubble is centred on the icon's left edge, then kept inside the window. With a width of
  // 200, a margin of 8 and a window of 360, an icon at 300 gives min(200, 152) = 152, and one at
  // 20 gives max(8, -80) = 8. The distance is set from the bottom, so a longer text grows upwards
  // and never covers the icon.
  const open = () =>
    icon.current?.measureInWindow((left, top) =>
      setPlace({ left: Math.max(size[8], Math.min(left - width / 2, window.width - width - size[8])), bottom: window.height - top + size[4] }),
    );
  const close = () => setPlace(undefined);
  return (
    <>
      <View ref={icon} collapsable={false}>
        <PictureButton picture={icons.infoGrey} label={text} onPress={open} pictureSize={16} />
      </View>
      {place && (
        <Layer onBack={close} label={text}>
          <Outside onPress={close} />
          <View role="tooltip" style={[styles.bubble, place]}>
            <Text style={styles.text}>{text}</Text>
          </View>
        </Layer>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', width, padding: size[12], borderRadius: size[8], backgroundColor: colors.navyBlue },
  text: { color: colors.white, ...font.interReg, fontSize: size[12] },
});
