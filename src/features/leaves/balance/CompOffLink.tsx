/*
 * Draws the row that leads to the organisation's comp-off page. The hook gives an empty string
 * until it has found an address, and the row then holds only its empty place. A press hands the
 * address to openOutside and does not wait for it.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { openOutside } from '@/services/openOutside';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { useCompOffLink } from './useCompOffLink';

/** Keeps its place while it loads, so that nothing below it moves. */
export function CompOffLink() {
  const translate = useTranslate();
  // An empty string counts as no link, so the press handler below only ever gets a filled address.
  const link = useCompOffLink();
  return (
    <View style={styles.place}>
      {!!link && (
        <SmallPressable accessibilityRole="link" onPress={() => void openOutside(link)} style={styles.link}>
          <Text style={[texts.link, styles.text]}>{translate('fendra_app.leaves.request_a_compoff')}</Text>
          <Image source={icons.rightArrowBlue} style={styles.arrow} />
        </SmallPressable>
      )}
    </View>
  );
}

/**
 * The place and the link share the minimum height of 44, so a link of one line changes no height
 * when it appears. The negative margin takes back part of that height from the spacing around it.
 */
const styles = StyleSheet.create({
  place: { minHeight: 44, marginVertical: -size[10], paddingHorizontal: size[16] },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: size[4], minHeight: 44 },
  text: { flexShrink: 1 },
  arrow: { width: size[16], height: size[16], transform: [{ rotate: '-45deg' }] },
});
