import { StyleSheet, View } from 'react-native';
import type { TeamEmployeeRow } from '@/store/types';
import { colors } from '@/ui/theme';
import { constantValues } from './constantValues';
import { EmpFace } from './EmpFace';

interface FaceRowProps {
  people: readonly TeamEmployeeRow[];
  /** How many there are in all. */
  total: number;
  /** How far each face covers the one before. */
  overlap: number;
}

/** The first faces of several people, one over the other. */
export function FaceRow({ people, total, overlap }: FaceRowProps) {
  const { START_LIMIT, END_LIMIT } = constantValues;
  return (
    <View style={styles.row}>
      {people.slice(START_LIMIT, Math.min(total, END_LIMIT)).map(({ empId, empFace }, index) => (
        <EmpFace key={empId} path={empFace} style={[styles.face, index > 0 && { marginLeft: -overlap }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  face: { borderWidth: 2, borderColor: colors.white, backgroundColor: colors.white },
});
