/*
 * Draws one entry of a partner's menu as a pressable row of picture, label and arrow. It keeps no
 * state: a press hands the whole item back to the parent, which decides what opens.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import type { MenuItem } from './types';

/**
 * Looked up by targetPageType. A type that isn't listed gets the default menu picture through the
 * ?? below, so a new kind of page works without an entry here.
 */
const pictures = new Map([
  ['PAYSLIP_VIEW', icons.payslipHistory],
  ['IT_DECLARATION', icons.yearEndTaxForms],
]);

interface MenuCardProps {
  item: MenuItem;
  handleOnPressMenu: (item: MenuItem) => void;
}

export const MenuCard = ({ item, handleOnPressMenu }: MenuCardProps) => (
  <PressableRow onPress={() => handleOnPressMenu(item)} style={styles.card}>
    <Image source={pictures.get(item.targetPageType) ?? icons.defaultPartnerIntegrationMenu} style={styles.picture} />
    <Text style={[texts.heading, styles.label]}>{item.label}</Text>
    <Image source={icons.chevronRightThickBlack} style={styles.arrow} />
  </PressableRow>
);

const styles = StyleSheet.create({
  card: {
    padding: size[16],
    borderWidth: 1,
    borderColor: colors.borderGrey,
    borderRadius: size[12],
    backgroundColor: colors.white,
  },
  picture: { width: size[40], height: size[40], resizeMode: 'contain' },
  label: { flex: 1 },
  arrow: { width: size[16], height: size[16], resizeMode: 'contain' },
});
