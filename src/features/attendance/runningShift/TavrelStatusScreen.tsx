/*
 * Chooses what the attendance page shows from the display state and the record that one hook
 * supplies. The end of a shift gets its own page, waiting gets a loader or the face being sent,
 * and otherwise the head, the card and the sheet for ending the shift appear together. Presses go
 * to the hook's handlers or set the display state, and the next render follows from that.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { Button } from '@/ui/kit/buttons/Button';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { colors, font, size } from '@/ui/theme';
import { EndShiftModal } from './EndShiftModal';
import { SendingCapture } from './SendingCapture';
import { ShiftCard } from './ShiftCard';
import { ShiftEnded } from './ShiftEnded';
import { ShiftHead } from './ShiftHead';
import { useTavrelStatus } from './useTavrelStatus';

/** The running shift, with its time and its end; or why it couldn't be started. */
export default function TavrelStatusScreen() {
  const translate = useTranslate();
  const page = useTavrelStatus();
  const { displayState, setDisplayState, statusPageData: record, milliseconds, userData, navigation } = page;
  // Closing the sheet by any of its ways only resets the display state; the shift and its timer
  // are not touched.
  const keepWorking = () => setDisplayState('DEFAULT');

  // Stands before the check for a record, so that the confirmation also shows when there is none.
  if (displayState === 'END_SHIFT_SUCCESS') return <ShiftEnded onClose={navigation.goBack} />;
  // A missing record counts as loading in any other state, so the code below can rely on one. The
  // face is shown only when one has been sent; otherwise there is a plain loader.
  if (displayState === 'LOADING' || !record)
    return page.sentFace ? (
      <SendingCapture facePath={page.sentFace} />
    ) : (
      <LoaderCard loaderArray={[1]} containerStyle={styles.loading} />
    );
  // The sheet stays in the tree and opens by its flag. An empty or zero pValue reaches it as
  // undefined, so that it counts as unknown.
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <ShiftHead
          record={record}
          milliseconds={milliseconds}
          onHelp={page.handleHelpIconOnPress}
          onShiftEndPress={page.onShiftEndPress}
        />
        <ShiftCard record={record} firstName={userData.user?.firstName} />
        {!!record.errorMessage && (
          <Button
            title={translate('fendra_app.tavrel_revamp.verify_face_again')}
            onPress={page.onVeryFaceAgain}
            buttonWrapper={styles.again}
            titleStyles={styles.againTitle}
          />
        )}
      </ScrollView>
      <BottomSlider
        isOpen={displayState === 'MODAL_ENDSHIFT'}
        isPotrait
        sliderHeight={0.55}
        label={translate('fendra_app.tavrel_and_shifts.assigned.end_shift')}
        onClose={keepWorking}
        outerPress={keepWorking}
      >
        <EndShiftModal
          milliseconds={milliseconds}
          pValue={record.pValue || undefined}
          onShiftEnd={page.onShiftEnd}
          onClose={keepWorking}
        />
      </BottomSlider>
    </>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, padding: size[16], backgroundColor: colors.white },
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: size[24] },
  again: { margin: size[16], backgroundColor: colors.navyBlue, borderRadius: size[12] },
  againTitle: { ...font.interSemiBold },
});
