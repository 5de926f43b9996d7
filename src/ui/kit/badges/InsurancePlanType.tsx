/*
 * Draws a small badge for one kind of insurance: its picture and name on a tinted ground. The look
 * comes from a single table, keyed by the plan type the caller passes, so a new kind needs only a
 * new entry there.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/ui/pictures';
import { font, size } from '@/ui/theme';

/** How each kind of insurance looks, and what the badge calls it. */
export const InsuranceTypes = {
  health_cover: { name: 'Health plan', color: '#32CAD4', backgroundColor: '#EBFAFB', icon: icons.healthInsurancePlan },
  life_cover: { name: 'Life plan', color: '#ABD354', backgroundColor: '#F7FBEE', icon: icons.lifeInsurancePlan },
  accident_cover: { name: 'Accident plan', color: '#FB5247', backgroundColor: '#FFF1F0', icon: icons.accidentInsurancePlan },
};

/** The kind of an insurance plan. One that isn't known leaves the badge empty. */
export function InsurancePlanType({ insurancePlanType = '' }: { insurancePlanType?: string }) {
  // Counts only the table's own keys. "life_cover" is found, while the default "" is not, and
  // neither is "toString", which plain indexing would take from the object's prototype. For an
  // unknown type `type` is undefined, so picture, name and colours all drop out below.
  const isKnown = Object.hasOwn(InsuranceTypes, insurancePlanType);
  const type = isKnown ? InsuranceTypes[insurancePlanType as keyof typeof InsuranceTypes] : undefined;
  return (
    <View style={[styles.badge, { backgroundColor: type?.backgroundColor }]}>
      {type && <Image source={type.icon} style={styles.picture} />}
      <Text style={[styles.name, { color: type?.color }]}>{type?.name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    height: size[24],
    padding: size[4],
    borderTopLeftRadius: size[4],
    borderBottomLeftRadius: size[4],
  },
  picture: { width: size[16], height: size[14], resizeMode: 'contain' },
  name: { marginLeft: size[4], ...font.interMed, fontSize: size[12], fontWeight: '500' },
});
