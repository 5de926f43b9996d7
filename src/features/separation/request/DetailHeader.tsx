import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { texts } from '@/ui/kit/page/texts';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

interface DetailHeaderProps {
  firstName?: string;
  lastName?: string;
  defaultRole?: string;
}

/** Whose resignation a manager has opened. */
export function DetailHeader({ firstName = '', lastName = '', defaultRole }: DetailHeaderProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <Image source={icons.userPlaceholderGreyRound} style={styles.face} />
      <View style={styles.texts}>
        <Text accessibilityRole="header" numberOfLines={2} style={texts.title}>
          {`${firstName} ${lastName}`.trim()}
        </Text>
        {!!defaultRole && <Text style={texts.detail}>{defaultRole}</Text>}
      </View>
      <SmallPressable
        accessibilityRole="button"
        accessibilityLabel={translate('fendra_app.helpAndSupport.close')}
        onPress={navigation.goBack}
      >
        <Image source={icons.close} style={styles.cross} />
      </SmallPressable>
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
  cross: { width: size[24], height: size[24] },
});
