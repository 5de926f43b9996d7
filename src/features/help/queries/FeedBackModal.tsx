/*
 * Shows a sheet with a face, a thumb and a message that fit the rating just given. The sheet keeps
 * no state or timer: it's open exactly while rating is set, and useRatings clears that value after
 * three seconds or when the rating isn't accepted.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { BottomSheet } from '@/ui/kit/overlays/BottomSheet';
import { normalScale, verticalScale } from '@/ui/theme';
import { HelpPicture } from '../pictures/HelpPicture';
import type { Score } from '../types';
import { helpStyles } from '../widgets/helpStyles';

/**
 * With as const the names stay literal, so they can be checked as drawing names and as the end of
 * a translation key.
 */
const looks = {
  good: { face: 'HappyEmoji', thumb: 'YellowPositiveFeedback', message: 'hope_your_queries_resolve' },
  bad: { face: 'SadEmoji', thumb: 'YellowNegativeFeedback', message: 'still_not_satisfied' },
} as const;

/** Thanks for a rating, for as long as there is one. */
export const FeedBackModal = ({ rating }: { rating?: Score }) => (
  <BottomSheet isOpen={rating !== undefined} height={normalScale(280)}>
    {rating && <Thanks rating={rating} />}
  </BottomSheet>
);

/**
 * A component of its own, so that it's mounted only with a rating and the lookup below has a key:
 * 'bad' gives SadEmoji, the yellow thumb down and 'still_not_satisfied'.
 */
function Thanks({ rating }: { rating: Score }) {
  const translate = useTranslate();
  const { face, thumb, message } = looks[rating];
  return (
    <View role="status" style={styles.content}>
      <HelpPicture name={face} size={80} />
      <View style={styles.title}>
        <HelpPicture name={thumb} size={24} />
        <Text numberOfLines={2} style={[helpStyles.question, styles.shrinking]}>
          {translate('fendra_app.helpAndSupport.thanks_for_rating')}
        </Text>
      </View>
      <Text style={[helpStyles.greyText, helpStyles.centred]}>{translate(`fendra_app.helpAndSupport.${message}`)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: verticalScale(12), paddingTop: 15 },
  title: { flexDirection: 'row', alignItems: 'center', gap: normalScale(8) },
  shrinking: { flexShrink: 1 },
});
