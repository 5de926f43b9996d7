/*
 * Draws the line above the leave history, with the title on the left and the button that opens the
 * application form on the right. The parent works out both flags; this component only turns them
 * into what is shown and what can be pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';

interface HistoryHeaderProps {
  /**
   * Goes on to the ApplyLeaves screen unchanged; nothing here reads it.
   */
  empId: string;
  /**
   * Hides the picture and the title only. The button stays, since a first leave is applied for
   * from an empty history.
   */
  hasHistory: boolean;
  /**
   * When false, the button turns grey and takes no presses, so neither the event nor the
   * navigation happens.
   */
  canApply: boolean;
}

export function HistoryHeader({ empId, hasHistory, canApply }: HistoryHeaderProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  const apply = () => {
    createEvent('ZV_tavrel_Clickedonapplyleave');
    navigation.navigate('ApplyLeaves', { empId });
  };
  // The title's box is drawn even when it is empty, because its flex of 1 is what pushes the
  // button to the right edge. In the button's list of styles a later one wins, so grey replaces
  // the blue border and the pressed background comes last.
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        {hasHistory && (
          <>
            <Image source={icons.file} style={styles.picture} />
            <Text accessibilityRole="header" style={[texts.heading, styles.shrinking]}>
              {translate('fendra_app.leaves.leave_history')}
            </Text>
          </>
        )}
      </View>
      <Pressable
        accessibilityRole="button"
        disabled={!canApply}
        onPress={apply}
        style={({ pressed }) => [styles.apply, !canApply && styles.grey, pressed && styles.pressed]}
      >
        <Text style={[styles.applyText, !canApply && styles.greyText]}>{translate('fendra_app.leaves.apply')}</Text>
      </Pressable>
    </View>
  );
}

/**
 * The button keeps a height of at least 44 for the finger, and a minimum width so that a short
 * word does not make it narrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12], padding: size[16], paddingBottom: size[8] },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size[8] },
  shrinking: { flexShrink: 1 },
  picture: { width: size[20], height: size[20] },
  apply: {
    minWidth: size[88],
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size[16],
    borderWidth: 1,
    borderColor: colors.primaryBlue,
    borderRadius: size[8],
  },
  pressed: { backgroundColor: colors.blueFive },
  grey: { borderColor: colors.lightgrey, backgroundColor: colors.lightgrey },
  applyText: { color: colors.primaryBlue, ...font.interSemiBold, fontSize: size[14] },
  greyText: { color: colors.neutralN300 },
});
