/*
 * Shows face pictures on the kit page for two paths and for no path at all, with a grey
 * placeholder handed to the hook each time. They are drawn once the session is signed in; until
 * then a line of text takes their place.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useEmpFaceRegImage } from '@/services/pictures';
import { startSession, useSession } from '@/session';
import { icons } from '@/ui/pictures';
import { Filling, Sample } from '../Sample';

const Face = ({ path }: { path?: string }) => (
  <Image source={useEmpFaceRegImage(path, icons.userPlaceholderGreyRound)} style={styles.face} />
);

export function Pictures() {
  const { phase } = useSession();
  // `void` makes the effect return undefined, as React would take anything returned for a clean-up
  // function.
  useEffect(() => void startSession(null), []);
  return (
    <Sample name="Faces by useEmpFaceRegImage: registered, failed, none">
      {phase === 'signedIn' ? (
        <View style={styles.row}>
          <Face path="faces/emp-asha.jpg" />
          <Face path="faces/nobody.jpg" />
          <Face />
        </View>
      ) : (
        <Filling>Sign in at the app first, then load this page again.</Filling>
      )}
    </Sample>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  face: { width: 56, height: 56, borderRadius: 28 },
});
