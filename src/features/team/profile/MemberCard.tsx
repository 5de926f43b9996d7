/*
 * Draws the head of an employee's profile from data the caller has already loaded; nothing is
 * fetched here. Missing values become the placeholder or leave their line out, so the card also
 * works while the member is unknown. Below the texts come two optional parts that lead elsewhere:
 * a row that opens the list of the member's people, and a prompt that opens face registration.
 * Whether `reportees` was handed in decides the first part, and travels with the second as a flag
 * for the next screen.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { config } from '@/platform/config';
import { localNumber } from '@/services/dial';
import { createEvent } from '@/services/events';
import { usePush } from '@/services/navigation';
import type { EmpProfileDetails, TeamEmployeeRow } from '@/store/types';
import { DialButton } from '@/ui/kit/buttons/DialButton';
import { ShimmerLoader } from '@/ui/kit/loaders/ShimmerLoader';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { constantValues } from '../shared/constantValues';
import { EmpFace } from '../shared/EmpFace';
import { FaceRow } from '../shared/FaceRow';
import type { Answer } from '../shared/useAnswer';
import { nothing } from './tagNames';

interface MemberCardProps {
  /** Missing when it isn't known whom the profile is of. */
  member?: EmpProfileDetails;
  /** Missing where the profile doesn't show them. */
  reportees?: Answer<TeamEmployeeRow[]>;
}

/** Who the member is, who reports to them, and that their face is missing. */
export function MemberCard({ member, reportees }: MemberCardProps) {
  // The empty object lets the fields read as undefined while there is no member. The texts use
  // `||`, so an empty name gets the placeholder too. The optional parts use `!!`, because a bare
  // empty string would reach the View as text outside a Text.
  const { nameInLowerCase, contactNumber, employeeId, defaultRole } = member ?? {};
  return (
    <View style={styles.card}>
      <EmpFace path={member?.empFace} style={styles.face} />
      <View style={styles.nameRow}>
        <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
          {nameInLowerCase || nothing}
        </Text>
        {!!contactNumber && <DialButton contactNumber={contactNumber} />}
      </View>
      <Text numberOfLines={2} style={texts.body}>
        {defaultRole?.name || nothing}
      </Text>
      {!!employeeId && <Text style={texts.detail}>{employeeId}</Text>}
      {!!contactNumber && (
        <Text style={texts.detail}>
          {config.PHONE_NUMBER_CODE} {localNumber(contactNumber)}
        </Text>
      )}
      {member && reportees && <Reportees member={member} reportees={reportees} />}
      {member?.empFace === '' && <FacePrompt empId={member.empId} isReporteesCount={!!reportees} />}
    </View>
  );
}

/** Opens the list of the member's own people. */
function Reportees({ member, reportees }: Required<MemberCardProps>) {
  const translate = useTranslate();
  const push = usePush();
  // The count comes with the details and the people with a separate answer, so they can differ:
  // with a count of 12 and no list, the row gets no people but still says 12. A count that
  // couldn't be found is undefined and shows as 0.
  const { reporteesCount = 0 } = member;
  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (reportees.isLoading) return <ShimmerLoader loaderStyle={styles.loader} />;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => push('MyTeamListing', { isFacePending: false, reportingManagerData: member })}
      style={styles.reportees}
    >
      <FaceRow people={reportees.value ?? []} total={reporteesCount} overlap={constantValues.LEFT_SHIFT} />
      <Text style={texts.label}>
        {reporteesCount} {translate('fendra_app.team_page.employee_profile.reportees')}
      </Text>
      <Image source={icons.forwardArrowIcon} style={styles.arrow} />
    </Pressable>
  );
}

/**
 * Shown for an empFace of exactly '', a known absence; undefined, as before the details are there,
 * brings no prompt.
 */
function FacePrompt({ empId, isReporteesCount }: { empId: string; isReporteesCount: boolean }) {
  const translate = useTranslate();
  const navigation = useNavigation();
  const register = () => {
    createEvent('ZV_teams_profile_face_registration', { employeeId: empId });
    navigation.navigate('CompleteFaceRegistration', { isRegisterOthersFace: true, empId, isReporteesCount });
  };
  return (
    <Pressable accessibilityRole="button" onPress={register} style={styles.prompt}>
      <Image source={icons.exclamationOutlineRed} style={styles.warning} />
      <Text style={[texts.label, styles.missing]}>
        {translate('fendra_app.team_page.employee_profile.face_not_registered')}
      </Text>
      <Text style={styles.register}>{translate('fendra_app.team_page.employee_profile.register_now')}</Text>
    </Pressable>
  );
}

/**
 * `flexShrink` on the name makes a long one wrap instead of pushing the dial button out of the
 * row. `overflow: 'hidden'` on `register` clips the background to the rounded corners, which iOS
 * doesn't do for a Text by radius alone.
 */
const styles = StyleSheet.create({
  card: { gap: size[4] },
  face: { width: size[80], height: size[80], borderRadius: size[40], backgroundColor: colors.white },
  nameRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: size[12], marginTop: size[4] },
  name: { flexShrink: 1, color: colors.navyBlue, ...font.interBold, fontSize: size[20], textTransform: 'capitalize' },
  reportees: { flexDirection: 'row', alignItems: 'center', gap: size[8], minHeight: size[48], marginTop: size[4] },
  loader: { width: '50%', marginTop: size[12] },
  arrow: { width: size[16], height: size[16] },
  prompt: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    marginTop: size[12],
    padding: size[10],
    borderRadius: size[12],
    backgroundColor: colors.white,
  },
  warning: { width: size[20], height: size[20] },
  missing: { flex: 1 },
  register: {
    paddingHorizontal: size[12],
    paddingVertical: size[8],
    borderRadius: size[8],
    overflow: 'hidden',
    backgroundColor: colors.warningRed,
    color: colors.white,
    ...font.interSemiBold,
    fontSize: size[12],
  },
});
