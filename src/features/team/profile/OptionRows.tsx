/*
 * Turns the table of profile options into pressable rows. For each row the member is first
 * narrowed to a subject, which is missing when that option can't be used now; the subject then
 * decides whether the row is disabled and faded, and which tags it shows. A press asks the option
 * for its destination and hands that to the navigator.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import type { EmpProfileDetails, TagRecord } from '@/store/types';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { constantString, profileOptions } from './profileOptions';
import { tagNames } from './tagNames';

interface OptionRowsProps {
  /** Missing while no option can be used. */
  member?: EmpProfileDetails;
  isReporteesCount: boolean;
}

export function OptionRows({ member, isReporteesCount }: OptionRowsProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  return (
    <View style={styles.rows}>
      {profileOptions.map(({ type, title, icon, opens }) => {
        // These two options edit tags and so show the present ones under the title. Unknown tags
        // block just these two; leave and termination keep the member and stay usable.
        const hasTags = type === constantString.SITE || type === constantString.ROLE;
        // Without the present sites and roles a save would take them away.
        const subject = hasTags && member?.areTagsUnknown ? undefined : member;
        const isRed = type === constantString.TERMINATE;
        // Takes the member as an argument because `onPress` has already checked it there, so
        // `opens` never gets undefined.
        const open = (of: EmpProfileDetails) => {
          const { route, params } = opens(of, isReporteesCount);
          navigation.dispatch(CommonActions.navigate(route, params));
        };
        return (
          <PressableRow key={type} disabled={!subject} onPress={() => subject && open(subject)} style={[styles.row, !subject && styles.faded]}>
            <Image source={icon} style={[styles.picture, hasTags && styles.atTop]} resizeMode="contain" />
            <View style={styles.texts}>
              <Text style={[texts.heading, isRed && styles.red]}>{translate(title)}</Text>
              {hasTags && <Tags isSite={type === constantString.SITE} member={subject} />}
            </View>
            <Image source={icons.forwardArrowIcon} tintColor={isRed ? colors.warningRed : undefined} style={styles.arrow} />
          </PressableRow>
        );
      })}
    </View>
  );
}

/** The default site or role, and the others. */
function Tags({ isSite, member }: { isSite: boolean; member?: EmpProfileDetails }) {
  const translate = useTranslate();
  // The defaults fill in for undefined: without a member, `byDefault` becomes {} and prints as the
  // placeholder, while `others` becomes [] and its line is left out.
  const [byDefault = {}, others = []] = isSite
    ? [member?.defaultLocation, member?.otherSite]
    : [member?.defaultRole, member?.otherRole];
  const defaultLabel = isSite ? 'default_site' : 'default_role';
  const othersLabel = isSite ? 'other_sites' : 'other_roles';
  return (
    <>
      <Line label={translate(`fendra_app.team_page.employee_profile.${defaultLabel}`)} tags={[byDefault]} />
      {others.length > 0 && (
        <Line label={translate(`fendra_app.team_page.employee_profile.${othersLabel}`)} tags={others} />
      )}
    </>
  );
}

/**
 * `tagNames` shortens long lists, so three other sites A, B and C read "A + 2".
 */
const Line = ({ label, tags }: { label: string; tags: readonly Partial<TagRecord>[] }) => (
  <View>
    <Text style={texts.small}>{label}</Text>
    <Text style={texts.body}>{tagNames(tags)}</Text>
  </View>
);

/**
 * `atTop` puts the icon at the top of rows that grow taller by their tag lines.
 */
const styles = StyleSheet.create({
  rows: { paddingHorizontal: size[16], paddingVertical: size[12] },
  row: {
    minHeight: size[64],
    paddingVertical: size[14],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  faded: { opacity: 0.2 },
  picture: { width: size[24], height: size[24] },
  atTop: { alignSelf: 'flex-start' },
  texts: { flex: 1, gap: size[6] },
  red: { color: colors.warningRed },
  arrow: { width: size[16], height: size[16] },
});
