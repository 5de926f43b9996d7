import { ActivityIndicator, Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { openOutside } from '@/services/openOutside';
import { Refusal } from '@/ui/kit/page/Refusal';
import { texts } from '@/ui/kit/page/texts';
import { useSending } from '@/ui/kit/page/useSending';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

interface ProofsProps {
  addresses: readonly string[];
  /** Picks a document and hands it in. */
  onUpload: () => Promise<void>;
}

/** The proofs of an item, which open outside, behind the tile for one more. */
export function RenderProofImages({ addresses, onUpload }: ProofsProps) {
  const { isSending, failure, send } = useSending(onUpload);
  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        <Pressable accessibilityRole="button" aria-busy={isSending} disabled={isSending} onPress={send} style={[styles.tile, styles.upload]}>
          {isSending ? (
            <ActivityIndicator color={colors.primaryBlue} />
          ) : (
            <Image source={icons.upload} style={styles.icon} resizeMode="contain" />
          )}
          <Text style={[texts.small, styles.centred]}>Upload more</Text>
        </Pressable>
        {addresses.map((address, index) => {
          const isPdf = address.includes('.pdf');
          return (
            <Pressable
              key={address}
              accessibilityRole="link"
              accessibilityLabel={`Proof ${index + 1}`}
              onPress={() => void openOutside(address)}
              style={styles.tile}
            >
              <Image
                source={isPdf ? icons.pdfIcon : { uri: address }}
                style={isPdf ? styles.icon : styles.picture}
                resizeMode={isPdf ? 'contain' : 'cover'}
              />
            </Pressable>
          );
        })}
      </ScrollView>
      <Refusal failure={failure} />
    </>
  );
}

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
