import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { Button } from '@/ui/kit/buttons/Button';
import { colors, size } from '@/ui/theme';

interface FaceButtonProps {
  title: string;
  icon?: ImageSourcePropType;
  isLight?: boolean;
  onPress: () => void;
}

export const FaceButton = ({ isLight = false, ...button }: FaceButtonProps) => (
  <Button
    {...button}
    buttonWrapper={[styles.button, isLight && styles.light]}
    titleStyles={isLight && styles.lightTitle}
    iconStyles={styles.icon}
  />
);

const styles = StyleSheet.create({
  button: { minWidth: size[240], paddingVertical: size[14], backgroundColor: colors.blackEleven },
  light: { backgroundColor: colors.lightgreyThree },
  lightTitle: { color: colors.blackEleven },
  icon: { width: size[20], height: size[20] },
});
