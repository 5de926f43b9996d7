/*
 * Shows a progress ring beside a title and a subtitle on a tinted card. The ring is a fixed 40
 * across and doesn't follow the theme's scale, unlike the card's spacing. The texts take the
 * remaining width and wrap in it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, font, size } from '@/ui/theme';
import { CircularProgress } from '../loaders/CircularProgress';

interface NoticeCardProps {
  /** From 0 to 100. */
  percentage: number;
  title: string;
  subtitle: string;
}

export const NoticeCard = ({ percentage, title, subtitle }: NoticeCardProps) => (
  <View style={styles.card}>
    <CircularProgress size={40} strokeWidth={4.8} percentage={percentage} />
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </View>
  </View>
);

/**
 * The subtitle never gets smaller than 11: where the scale would make it 10, `Math.max` keeps 11.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: size[16],
    borderRadius: size[12],
    backgroundColor: colors.lightGreyBlue,
  },
  texts: { flex: 1, marginLeft: size[12] },
  title: { color: colors.navyBlue, ...font.interMed, fontSize: size[14] },
  subtitle: { color: colors.darkBluishGrey, ...font.poppinsMed, fontSize: Math.max(11, size[11]) },
});
