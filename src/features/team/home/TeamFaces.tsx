/*
 * Draws one pressable strip that stands for the whole team: overlapping faces, a label with the
 * head count, and an arrow. It keeps no state and loads nothing; the caller supplies the people
 * and the total, and decides through onPress where a press leads.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import type { TeamEmployeeRow } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { constantValues } from '../shared/constantValues';
import { FaceRow } from '../shared/FaceRow';

interface TeamFacesProps {
  members: readonly TeamEmployeeRow[];
  /**
   * Independent of the length of members, which may hold just the first page: with 5 members and a
   * total of 120, the label ends in 120.
   */
  total: number;
  onPress: () => void;
}

/** The first faces of the team, and how many people it has. */
export function TeamFaces({ members, total, onPress }: TeamFacesProps) {
  const translate = useTranslate();
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.strip}>
      <FaceRow people={members} total={total} overlap={size[40] - size[constantValues.SPACE_MARGIN]} />
      <Text style={[texts.label, styles.all]}>
        {translate('fendra_app.team_page.my_team.see_all')} {total}
      </Text>
      <Image source={icons.forwardArrowGrey} style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: size[8], minHeight: size[56], paddingHorizontal: size[16] },
  all: { marginLeft: size[4], textDecorationLine: 'underline' },
  arrow: { width: size[16], height: size[16] },
});
