/*
 * Draws a card with a picture, a name and a button that leads to the optional holidays. Both the
 * event and the navigation hang on the button alone; a touch on the rest of the card does nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

export function MyHolidaysCard() {
  const translate = useTranslate();
  const navigation = useNavigation();
  // The event goes out before the screen changes, so it counts the press itself and not whether
  // the next screen has opened.
  const open = () => {
    createEvent('ZV_tavrel_clicked_on_MyHolidays');
    navigation.navigate('OptionalHoldiday');
  };
  return (
    <View style={styles.card}>
      <Image source={icons.icon_holiday_cal} style={styles.picture} />
      <Text style={[texts.label, styles.name]}>{translate('fendra_app.optional_holiday.my_holidays')}</Text>
      <TextButton text={translate('fendra_app.optional_holiday.view_all')} onPress={open} />
    </View>
  );
}

/**
 * The name starts from a small basis and grows into the free room. Once the button no longer fits
 * beside it, the button wraps, and flex-end keeps it at the right edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap', // a long link goes below the name
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: size[12],
    margin: size[16],
    marginBottom: 0,
    padding: size[16],
    borderRadius: size[12],
    backgroundColor: colors.blueFive,
  },
  picture: { width: size[24], height: size[24] },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: size[80] },
});
