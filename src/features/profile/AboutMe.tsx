/*
 * Lists gender, contact number, city and address from the person's record in the store. The
 * helpers in person.ts turn parts of the record into text, and each fact shows a dash where no
 * value came out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { addressLineOf, genderTextOf } from './person';
import { Section } from './Section';

export function AboutMe() {
  const translate = useTranslate();
  const person = useAppSelector(({ user }) => user.userData);
  // Location and address both describe the first address in the list. Without one the city is
  // undefined and gets its dash from Fact, while the address line already begins with a dash of
  // its own.
  return (
    <Section picture={icons.profile} title={translate('fendra_app.profile.about_me')}>
      <View style={styles.pair}>
        <Fact title={translate('fendra_app.profile.gender')} value={genderTextOf(person, translate)} />
        <Fact title={translate('fendra_app.profile.contact_number')} value={person.user?.mobileNumber} />
      </View>
      <Fact title={translate('fendra_app.profile.location')} value={person.addresses?.[0]?.city} />
      <Fact title={translate('fendra_app.profile.address')} value={addressLineOf(person)} />
    </Section>
  );
}

/**
 * Undefined and empty text both show as "-", and a long value is cut off after two lines.
 */
const Fact = ({ title, value }: { title: string; value?: string }) => (
  <View style={styles.fact}>
    <Text style={texts.small}>{title}</Text>
    <Text numberOfLines={2} style={[texts.label, styles.value]}>
      {value || '-'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: size[16] },
  fact: { minWidth: '45%', gap: size[4] },
  value: { textTransform: 'capitalize' },
});
