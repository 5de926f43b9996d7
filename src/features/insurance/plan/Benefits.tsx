/*
 * Lists a plan's benefits, each with a picture, a line with its name and value, and its details as
 * bullet points. At first just those marked topFeature show, and the button below switches between
 * these and the full list. The choice is local state, so it is lost when the component unmounts.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { listIn } from '@/services/requests';
import type { PlanFeature } from '@/store/types';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { pictureOfBenefit } from '../tables';

/** The most important benefits, and all of them on demand. */
export function Benefits({ benefitsData }: { benefitsData: readonly PlanFeature[] }) {
  const [isExpanded, setIsExpanded] = useState(false);
  // Worked out on each render, so new benefits show without resetting the switch. Of five benefits
  // with two marked, two show at first and five after a press; with none marked, the button stands
  // alone until it is pressed.
  const shown = isExpanded ? benefitsData : benefitsData.filter(({ topFeature }) => topFeature);
  return (
    <>
      {shown.map((item, index) => (
        <BenefitCard key={item.id ?? index} item={item} />
      ))}
      <TextButton
        text={isExpanded ? 'See Less' : 'See More'}
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.more}
      />
    </>
  );
}

/**
 * React throws on a plain object as a child, so only strings among the details get as far as the
 * Text.
 */
const isText = (detail: unknown) => typeof detail === 'string';

/**
 * A missing name or value is dropped before the join, so no stray ' | ' is left: 'Room rent' and
 * '5000' give 'Room rent | 5000', and 'Room rent' alone stays as it is.
 */
const BenefitCard = ({ item: { internalName, displayName, value, details } }: { item: PlanFeature }) => (
  <View style={styles.card}>
    <Image source={pictureOfBenefit(internalName)} style={styles.picture} />
    <View style={styles.words}>
      <Text style={texts.label}>{[displayName, value].filter(Boolean).join(' | ')}</Text>
      {listIn(details).filter(isText).map((detail, index) => (
        <View key={index} style={styles.detail}>
          <View style={styles.dot} />
          <Text style={[texts.detail, styles.words]}>{detail}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: size[12], paddingVertical: size[8] },
  picture: { width: size[32], height: size[32], resizeMode: 'contain' },
  words: { flex: 1, gap: size[4] },
  detail: { flexDirection: 'row', gap: size[8] },
  dot: { width: size[4], height: size[4], marginTop: size[7], borderRadius: size[2], backgroundColor: colors.text_color_grey },
  more: { alignSelf: 'flex-start', paddingVertical: size[8] },
});
