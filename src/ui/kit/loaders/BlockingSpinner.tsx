/*
 * Lays a spinner over the page while `isShown` is true. Leaving hides the cover but cancels
 * nothing, as the owner isn't told. The overlay's `onBack` can leave from the start, whereas the
 * close button is offered only after the patience has run out.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, size } from '@/ui/theme';
import { TextButton } from '../buttons/TextButton';
import { Overlay } from '../overlays/Overlay';
import { tellGoesOn } from '../overlays/tellGoesOn';
import { useIsLate } from '../useIsLate';

interface BlockingSpinnerProps {
  isShown: boolean;
  dim: ColorValue;
  boxStyle: StyleProp<ViewStyle>;
}

/** In ms. After this the person may go on without waiting. */
const patience = 5000;

/** Covers the page while its owner is busy. The person can leave all the same, and the work goes on. */
export function BlockingSpinner({ isShown, dim, boxStyle }: BlockingSpinnerProps) {
  const translate = useTranslate();
  const [isLeft, setIsLeft] = useState(false);
  // Forgets the leaving once the work ends, so the next wait is covered again. Without it, one
  // leaving would hide the later waits too. Setting state during render is fine here, because the
  // condition is false on the next pass.
  if (isLeft && !isShown) setIsLeft(false);
  const leave = () => {
    setIsLeft(true);
    tellGoesOn();
  };
  return (
    <Overlay
      isOpen={isShown && !isLeft}
      onBack={leave}
      label={translate('fendra_app.tavrel_and_shifts.loading')}
      isSliding={false}
      dimStyle={[styles.centred, { backgroundColor: dim }]}
    >
      <View style={[styles.box, boxStyle]}>
        <ActivityIndicator size="large" color={colors.primaryBlue} />
      </View>
      <WayOut onPress={leave} />
    </Overlay>
  );
}

/**
 * A component of its own, so that the lateness is tracked inside the overlay's contents and not in
 * `BlockingSpinner`.
 */
function WayOut({ onPress }: { onPress: () => void }) {
  const translate = useTranslate();
  const isOffered = useIsLate(patience);
  if (!isOffered) return null;
  return (
    <View style={styles.wayOut}>
      <TextButton text={translate('fendra_app.helpAndSupport.close')} textStyle={styles.close} onPress={onPress} />
    </View>
  );
}

/**
 * `wayOut` is out of the flow, so the box doesn't move when the button appears.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  box: { backgroundColor: colors.white },
  wayOut: { position: 'absolute', top: '100%', alignSelf: 'center', marginTop: size[24] },
  close: { color: colors.white, fontSize: size[16] },
});
