/*
 * Shows a scrolling row that starts with an upload tile, followed by one tile for each proof
 * address. A press on the upload tile picks a document, keeps it in a ref and sends it through
 * useSending, which supplies the busy state and the failure shown under the row. New proofs don't
 * appear from here: they come in when the parent passes new addresses.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { documentPicker, type PickedDocument } from '@/platform/documentPicker';
import { warn } from '@/platform/warn';
import { openOutside } from '@/services/openOutside';
import { Refusal } from '@/ui/kit/page/Refusal';
import { texts } from '@/ui/kit/page/texts';
import { useSending } from '@/ui/kit/page/useSending';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

interface ProofsProps {
  /**
   * Each address is also the React key of its tile, so they have to differ from one another.
   */
  addresses: readonly string[];
  onUpload: (document: PickedDocument) => Promise<void>;
}

/** The proofs of an item, behind the tile for one more. */
export function RenderProofImages({ addresses, onUpload }: ProofsProps) {
  const translate = useTranslate();
  // A ref and not state: send runs in the same handler right after the assignment, when a state
  // value would still be that of the last render.
  const picked = useRef<PickedDocument>(undefined);
  const { isSending, failure, send } = useSending(async () => picked.current && onUpload(picked.current));
  const uploadOne = async () => {
    // A failed pick goes to warn and leaves no document, so it ends like a cancelled one: nothing
    // is sent.
    const document = await documentPicker.pick().catch((error) => warn('No document could be picked', error));
    if (!document) return;
    picked.current = document;
    await send();
  };
  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        <Pressable
          accessibilityRole="button"
          aria-busy={isSending}
          disabled={isSending}
          onPress={uploadOne}
          style={[styles.tile, styles.upload]}
        >
          {isSending ? (
            <ActivityIndicator color={colors.primaryBlue} />
          ) : (
            <Image source={icons.upload} style={styles.icon} resizeMode="contain" />
          )}
          <Text style={[texts.small, styles.centred]}>Upload more</Text>
        </Pressable>
        {addresses.map((address, index) => (
          <Proof key={address} address={address} label={translate('messages.proof', { value: index + 1 })} />
        ))}
      </ScrollView>
      <Refusal failure={failure} />
    </>
  );
}

/** Opens the proof outside the app. A file that is no picture shows an icon. */
function Proof({ address, label }: { address: string; label: string }) {
  // Looks for '.pdf' anywhere, as a signed address can go on after the file name. A name such as
  // 'letter.docx' starts as a picture, fails to load, and onError then switches to the attachment
  // icon. The state is set once per address, since the key gives a new address a new tile.
  const [isPicture, setIsPicture] = useState(!address.includes('.pdf'));
  const sign = address.includes('.pdf') ? icons.pdfIcon : icons.attachment;
  return (
    <Pressable accessibilityRole="link" accessibilityLabel={label} onPress={() => void openOutside(address)} style={styles.tile}>
      {isPicture ? (
        <Image source={{ uri: address }} onError={() => setIsPicture(false)} style={styles.picture} />
      ) : (
        <Image source={sign} style={styles.icon} resizeMode="contain" />
      )}
    </Pressable>
  );
}

/**
 * The tile hides its overflow so that a picture filling it is cut to the rounded corners.
 */
const styles = StyleSheet.create({
  row: { gap: size[12] },
  tile: {
    width: size[92],
    height: size[92],
    alignItems: 'center',
    justifyContent: 'center',
    gap: size[6],
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: size[8],
    backgroundColor: colors.white,
  },
  upload: { borderStyle: 'dashed', borderColor: colors.primaryBlue },
  centred: { textAlign: 'center' },
  icon: { width: size[32], height: size[32] },
  picture: { width: '100%', height: '100%' },
});
