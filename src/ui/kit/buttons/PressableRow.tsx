import { StyleSheet } from 'react-native';
import { size } from '@/ui/theme';
import { Tappable, type TappableProps } from './Tappable';

/** A row to press: a picture, some words, and an arrow where it leads on. */
export const PressableRow = ({ style, ...press }: TappableProps) => <Tappable {...press} style={[styles.row, style]} />;

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: size[12] } });
