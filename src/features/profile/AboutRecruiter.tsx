/*
 * Shows the names of the person's clients as chips that wrap onto further lines, read straight
 * from the user's record in the store.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { Section } from './Section';

/** The clients for whom the person works; nothing for somebody without one. */
export function AboutRecruiter() {
  const translate = useTranslate();
  const deployedTo = useAppSelector(({ user }) => user.userData.deployedTo);
  // Covers a missing list as well as an empty one, so that no heading stands above nothing.
  if (!deployedTo?.length) return null;
  // Empty entries are dropped before the names are taken out, because destructuring null would
  // throw. The keys are positions in the filtered list.
  return (
    <Section picture={icons.recruiter} title={translate('fendra_app.profile.about_recruiter')}>
      <View style={styles.chips}>
        {deployedTo.filter(Boolean).map(({ clientName }, index) => (
          <Text key={index} style={[texts.label, styles.chip]}>
            {clientName}
          </Text>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: size[8] },
  chip: {
    paddingVertical: size[8],
    paddingHorizontal: size[16],
    borderRadius: size[20],
    backgroundColor: colors.blueTen,
    textTransform: 'capitalize',
  },
});
