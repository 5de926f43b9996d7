/*
 * Draws the face of an applicant as a round picture of 48, handing the hook a placeholder icon
 * along with the address, which is undefined without an applicant.
 */
import { Image, StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import { useEmpFaceRegImage } from '@/services/pictures';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import type { Applicant } from './types';

interface FaceProps {
  applicant?: Applicant;
  style?: StyleProp<ImageStyle>;
}

/**
 * The caller's style comes last and wins; a new size needs its own radius, half as large, to stay
 * round.
 */
export const Face = ({ applicant, style }: FaceProps) => (
  <Image source={useEmpFaceRegImage(applicant?.faceReg?.faceUrl, icons.userPlaceholder)} style={[styles.face, style]} />
);

const styles = StyleSheet.create({
  face: { width: size[48], height: size[48], borderRadius: size[24], backgroundColor: colors.neutralN20 },
});
