/*
 * Lists the insured people of a plan, each as a row with an avatar, a name and a relation. A press
 * stores the chosen member and then opens the health card page, which reads the choice from the
 * store because the route carries no parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text } from 'react-native';
import { fullNameOf } from '@/services/formatters/fullNameOf';
import { useAppDispatch } from '@/store';
import type { InsuredMember } from '@/store/types';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { Avatar } from '../Avatar';
import { setInsuranceHealthCardDetails } from '../service';
import { Relations } from '../tables';

interface FamilyHealthDetailsProps {
  insured: readonly InsuredMember[];
  policyNumber?: string;
  /**
   * Stored with the member: the health card page needs it to refresh, and without it goes back to
   * the insurance list.
   */
  planId: string;
}

/** Who is insured; each leads to their health card. */
export function FamilyHealthDetails({ insured, policyNumber, planId }: FamilyHealthDetailsProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // The order matters. The choice is dispatched synchronously, so it is in place before the page
  // mounts; the other way round, the page could find no planId and leave at once, or show the
  // member chosen before.
  const open = (member: InsuredMember) => {
    dispatch(setInsuranceHealthCardDetails(policyNumber, planId, member));
    navigation.navigate('InsuranceHealthCard');
  };
  return insured.map((member) => <HealthCard key={member.id ?? member._id} healthCardData={member} onPress={() => open(member)} />);
}

const HealthCard = ({ healthCardData, onPress }: { healthCardData: InsuredMember; onPress: () => void }) => (
  <PressableRow onPress={onPress} style={styles.row}>
    <Avatar gender={healthCardData.gender} />
    <Text style={[texts.label, styles.name]}>{fullNameOf(healthCardData)}</Text>
    <Text style={[texts.small, styles.relation]}>{Relations.get(healthCardData.relation ?? '')}</Text>
    <Image source={icons.nextArrowInactive} style={styles.arrow} />
  </PressableRow>
);

const styles = StyleSheet.create({
  row: { paddingVertical: size[8] },
  name: { flex: 1, minWidth: 0 }, // a long name breaks
  relation: { paddingVertical: size[4], paddingHorizontal: size[8], borderRadius: size[12], backgroundColor: colors.blueFive },
  arrow: { width: size[16], height: size[16], resizeMode: 'contain' },
});
