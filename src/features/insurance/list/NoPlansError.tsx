import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

export function NoPlansError() {
  const translate = useTranslate();
  return (
    <View style={styles.place}>
      <Image source={icons.rectangleError} style={styles.picture} />
      <Text style={[texts.heading, styles.text]}>{translate('fendra_app.insurance.no_plans_assigned_yet')}</Text>
      <Text style={[texts.detail, styles.text]}>
        {translate('fendra_app.insurance.this_was_not_what_you_are_looking_for_but_you_can_always_search_again')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: size[12],
    padding: size[24],
    backgroundColor: colors.white,
  },
  picture: { width: size[130], height: size[130], resizeMode: 'contain' },
  text: { textAlign: 'center' },
});
