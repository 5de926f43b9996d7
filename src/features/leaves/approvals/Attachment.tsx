/*
 * Draws one file of a leave request as a pressable row and hands the file to the download hook on
 * a press. The hook's loading flag brings up the spinner and marks the row as busy.
 */
import { ActivityIndicator, Image, Pressable, StyleSheet, Text } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import type { LeaveFile } from './types';
import { useDownloadFile } from './useDownloadFile';

/**
 * Up to 30 characters stay whole. A name of 31 is cut to its first 22 plus three dots, 25 in all.
 */
const shorten = (name: string) => (name.length > 30 ? `${name.slice(0, 22)}...` : name);

export function Attachment({ file }: { file: LeaveFile }) {
  const { downloadFileUrl, fileLoader } = useDownloadFile();
  return (
    <Pressable accessibilityRole="button" aria-busy={fileLoader} onPress={() => void downloadFileUrl(file)} style={styles.row}>
      <Image source={icons.pdfIconGrey} style={styles.picture} />
      <Text style={[texts.body, styles.name]}>{shorten(file.fileName ?? '')}</Text>
      {fileLoader && <ActivityIndicator size="small" color={colors.black} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    minHeight: 44,
    paddingHorizontal: size[12],
    borderRadius: size[8],
    backgroundColor: colors.neutralN20,
  },
  picture: { width: size[20], height: size[20] },
  name: { flexShrink: 1 },
});
