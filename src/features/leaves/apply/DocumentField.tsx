import { Image, StyleSheet, Text, View } from 'react-native';
import type { PickedDocument } from '@/platform/documentPicker';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { pickDocument } from './pickDocument';

interface DocumentFieldProps {
  document?: PickedDocument;
  onChange: (document?: PickedDocument) => void;
}

export function DocumentField({ document, onChange }: DocumentFieldProps) {
  const browse = async () => {
    const picked = await pickDocument();
    if (picked) onChange(picked);
  };
  return (
    <>
      <View style={styles.box}>
        <Image source={icons.file} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={texts.label}>Attach document*</Text>
          <Text style={texts.small}>Doc, pdf upto 2 mb</Text>
        </View>
        <SmallPressable accessibilityRole="button" onPress={() => void browse()} style={styles.browse}>
          <Text style={styles.link}>Browse</Text>
        </SmallPressable>
      </View>
      {document && (
        <View style={styles.attached}>
          <Text style={texts.label}>Attached files</Text>
          <View style={styles.file}>
            <Image source={icons.file} style={styles.picture} />
            <Text style={[texts.body, styles.texts]}>{document.name}</Text>
            <SmallPressable accessibilityRole="button" onPress={() => onChange(undefined)}>
              <Text style={styles.link}>Remove</Text>
            </SmallPressable>
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    padding: size[12],
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.textBorderColor,
    borderRadius: size[8],
  },
  picture: { width: size[24], height: size[24] },
  texts: { flex: 1 },
  browse: { paddingHorizontal: size[12], paddingVertical: size[8], borderWidth: 1, borderColor: colors.primaryBlue, borderRadius: size[8] },
  link: { color: colors.primaryBlue, ...font.interSemiBold, fontSize: size[14] },
  attached: { gap: size[8] },
  file: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
});
