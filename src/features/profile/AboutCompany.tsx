/*
 * Shows the company's name beside a coloured square with its initials, both read from the user
 * slice.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { getFirstLetterAndLastLetterOfOrgName } from './person';
import { Section } from './Section';

export function AboutCompany() {
  const translate = useTranslate();
  return (
    <Section picture={icons.company} title={translate('fendra_app.profile.about_company')}>
      <CompanyAvatar />
    </Section>
  );
}

function CompanyAvatar() {
  const orgName = useAppSelector(({ user }) => user.orgName);
  // An empty colour falls back to blue just as a missing one does, which ?? wouldn't do.
  const backgroundColor = useAppSelector(({ user }) => user.brandColor) || colors.primaryBlue;
  // Without a name the section keeps its heading alone. The selectors have to stay above this
  // return, as hooks must run in the same order on each render.
  if (!orgName) return null;
  // The square is hidden from screen readers because the full name stands next to it. For "Acme
  // Corp" it shows "AE", as both letters come from the first word.
  return (
    <View style={styles.row}>
      <View aria-hidden style={[styles.square, { backgroundColor }]}>
        <Text style={[texts.label, styles.initials]}>{getFirstLetterAndLastLetterOfOrgName(orgName)}</Text>
      </View>
      <Text numberOfLines={1} style={[texts.label, styles.name]}>
        {orgName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  square: { width: 38, height: 38, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  initials: { color: colors.white },
  name: { flex: 1 },
});
