/*
 * Stands in for the official details while they load, with blocks in place of the cards.
 */
import { StyleSheet } from 'react-native';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { colors, size, verticalScale } from '@/ui/theme';

/**
 * Array.from fills the list with undefined instead of leaving holes, so a map over it visits all
 * four places.
 */
const cards = Array.from({ length: 4 });

export const OfficialDetailLoader = () => (
  <LoaderCard loaderArray={cards} containerStyle={styles.page} barStyle={styles.card} />
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  card: { height: verticalScale(172), marginVertical: 0, marginHorizontal: size[16], marginTop: size[16] },
});
