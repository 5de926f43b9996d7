/*
 * Shows the employee's photo beside the name and the role. The card decides nothing about the
 * picture: the caller picks the source, says whether it can be pressed, and opens the larger view.
 */
import { Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import { nameOf } from '../rules';
import { officialStyles } from '../shared/officialStyles';

interface ProfileDetailCardProps {
  firstName?: string;
  lastName?: string;
  profileDesignation?: string;
  source: ImageSourcePropType;
  onImageClick: () => void;
  /**
   * Set by the page while `source` is just the placeholder.
   */
  disabled?: boolean;
  customStyles?: StyleProp<ViewStyle>;
}

export function ProfileDetailCard(props: ProfileDetailCardProps) {
  const { profileDesignation, source, onImageClick, disabled, customStyles } = props;
  // nameOf gets the props themselves and works on the name fields in them, so renaming those props
  // would break the name. The result is both the title and the spoken label of the photo, and an
  // empty one leaves the title out.
  const name = nameOf(props);
  return (
    <View style={[officialStyles.card, styles.card, customStyles]}>
      <Pressable accessibilityRole="imagebutton" accessibilityLabel={name} disabled={disabled} onPress={onImageClick}>
        <Image source={source} style={styles.photo} />
      </Pressable>
      <View style={styles.texts}>
        {!!name && <Text style={texts.title}>{name}</Text>}
        {!!profileDesignation && (
          <Text numberOfLines={2} style={texts.detail}>
            {profileDesignation}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * A corner radius of half the side makes the photo a circle, so the two sizes must change
 * together. `flex: 1` keeps long texts within the row.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: size[16], padding: size[16] },
  photo: { width: size[72], height: size[72], borderRadius: size[36] },
  texts: { flex: 1, gap: size[4] },
});
