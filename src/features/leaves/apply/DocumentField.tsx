/*
 * Lets the user attach one document to a form and take it off again. The caller owns the document:
 * a picked one goes to onChange, and the row with its name appears once it comes back as a prop.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { PickedDocument } from '@/platform/documentPicker';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { pickDocument } from './pickDocument';

interface DocumentFieldProps {
  /**
   * Undefined means that nothing is attached, and hides the row below the box.
   */
  document?: PickedDocument;
  /**
   * Called with undefined to remove the document.
   */
  onChange: (document?: PickedDocument) => void;
}

export function DocumentField({ document, onChange }: DocumentFieldProps) {
  // A pick that yields nothing must not reach onChange, where undefined would remove the document
  // already attached. A second pick replaces the first, as there is room for only one.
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
        <TextButton text="Browse" onPress={() => void browse()} style={styles.browse} />
      </View>
      {document && (
        <View style={styles.attached}>
          <Text style={texts.label}>Attached files</Text>
          <View style={styles.file}>
            <Image source={icons.file} style={styles.picture} />
            <Text style={[texts.body, styles.texts]}>{document.name}</Text>
            <TextButton text="Remove" onPress={() => onChange(undefined)} />
          </View>
        </View>
      )}
    </>
  );
}

/**
 * The flexible texts take the width that is left, so the buttons sit at the end of the row and a
 * long file name does not push Remove out.
 */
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
  attached: { gap: size[8] },
  file: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
});
