import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { constantValues } from '../formatters/taskCards';
import { EmpFace } from '../shared/EmpFace';
import type { TeamEmployeeRow } from '../types';

interface TeamFacesProps {
  members: readonly TeamEmployeeRow[];
  total: number;
  onPress: () => void;
}

/** The first faces of the team, and how many people it has. */
export function TeamFaces({ members, total, onPress }: TeamFacesProps) {
  const translate = useTranslate();
  const { START_LIMIT, END_LIMIT, SPACE_MARGIN } = constantValues;
  const shown = members.slice(START_LIMIT, Math.min(total, END_LIMIT));
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.strip}>
      <View style={styles.faces}>
        {shown.map(({ empId, empFace }, index) => (
          <EmpFace key={empId} path={empFace} style={[styles.face, index > 0 && { marginLeft: size[SPACE_MARGIN] - size[40] }]} />
        ))}
      </View>
      <Text style={[texts.label, styles.all]}>
        {translate('fendra_app.team_page.my_team.see_all')} {total}
      </Text>
      <Image source={icons.forwardArrowGrey} style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: size[8], minHeight: size[56], paddingHorizontal: size[16] },
  faces: { flexDirection: 'row', marginRight: size[4] },
  face: { borderWidth: 2, borderColor: colors.white, backgroundColor: colors.white },
  all: { textDecorationLine: 'underline' },
  arrow: { width: size[16], height: size[16] },
});
