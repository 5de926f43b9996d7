/*
 * Draws the top of the manager's view: a placeholder picture, the name of the person who resigns,
 * the role and a close button that goes back one screen. It only displays what it is given, and
 * the props other than the role go to nameOf as one object.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { nameOf } from '../rules';

/**
 * Each of them is optional, because the header is already drawn while the record may still be
 * loading.
 */
interface DetailHeaderProps {
  firstName?: string;
  lastName?: string;
  /**
   * Without a role its line is left out, and the name stands alone.
   */
  defaultRole?: string;
}

/** Whose resignation a manager has opened. */
export function DetailHeader({ defaultRole, ...person }: DetailHeaderProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <Image source={icons.userPlaceholderGreyRound} style={styles.face} />
      <View style={styles.texts}>
        <Text accessibilityRole="header" numberOfLines={2} style={texts.title}>
          {nameOf(person)}
        </Text>
        {!!defaultRole && <Text style={texts.detail}>{defaultRole}</Text>}
      </View>
      <PictureButton picture={icons.close} label={translate('fendra_app.helpAndSupport.close')} onPress={navigation.goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    padding: size[16],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  face: { width: size[44], height: size[44] },
  texts: { flex: 1 },
});
