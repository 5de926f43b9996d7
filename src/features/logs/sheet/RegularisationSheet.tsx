/*
 * Puts the step named by the handle into a bottom slider and passes on how the user leaves it:
 * back, outside or cross. A server error and the delete question fill the slider by themselves;
 * the other steps share a title and, except for the overlap, the main button. A press on the free
 * area around the fields closes open lists. The height follows the step while the sheet is open
 * and is held while it closes.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { dayjs } from '@/services/dates';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { RevealingScroll } from '@/ui/kit/page/RevealingScroll';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import { ConfirmDelete } from './ConfirmDelete';
import { DoneStep } from './DoneStep';
import { LogForm } from './LogForm';
import { LogList } from './LogList';
import { MainButton } from './MainButton';
import { OverlapStep } from './OverlapStep';
import { ServerError } from './ServerError';
import { closeDropDowns } from './sheet';
import { sheetHeight } from './shownStep';
import { SiteStep } from './SiteStep';
import type { SheetHandle } from './useSheet';

/** Adds, changes, deletes or takes back a log of one day. */
export function RegularisationSheet({ sheet: handle }: { sheet: SheetHandle }) {
  const { sheet, step, answers, isOpen, close } = handle;
  const translate = useTranslate();
  // A closed sheet asks for no height, which makes the hook answer with the last one.
  const height = useLastHeight(isOpen ? sheetHeight(sheet, step, answers) : undefined);
  const title = `${translate('fendra_app.attendance_logs.attendance_log_for')} ${dayjs(sheet.selectedDate).format('DD MMMM YYYY')}`;
  return (
    <BottomSlider
      isOpen={isOpen}
      isPotrait
      sliderHeight={height}
      onClose={() => close('back')}
      outerPress={() => close('outside')}
      hasFields
      hasOwnScroll
      label={title}
    >
      {step === 'serverError' || step === 'confirmDelete' ? (
        <RevealingScroll>
          {step === 'serverError' ? <ServerError sheet={handle} /> : <ConfirmDelete sheet={handle} />}
        </RevealingScroll>
      ) : (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => handle.change(closeDropDowns)}
          style={[styles.fill, styles.content, answers.isBusy && styles.busy]}
        >
          <SheetTitle title={title} onClose={() => close('cross')} />
          <Step sheet={handle} />
          {step !== 'overlap' && <MainButton sheet={handle} />}
        </Pressable>
      )}
    </BottomSlider>
  );
}

/** Keeps the sheet's height while it closes. */
function useLastHeight(height?: number) {
  // Stays undefined until the sheet is first opened, if it is mounted closed.
  const [last, setLast] = useState(height);
  // Setting state during render makes React render again at once with the new value. The
  // comparison ends that loop, and the check for undefined keeps the old height on closing: after
  // 500, undefined still returns 500.
  if (height !== undefined && height !== last) setLast(height);
  return height ?? last;
}

/**
 * The site and overlap steps return early because they aren't tied to the one site whose name
 * heads the rest.
 */
function Step({ sheet: handle }: { sheet: SheetHandle }) {
  const { step, site } = handle;
  if (step === 'site') return <SiteStep sheet={handle} />;
  if (step === 'overlap') return <OverlapStep sheet={handle} />;
  return (
    <>
      <Text numberOfLines={2} style={texts.detail}>
        {site?.siteName}
      </Text>
      {step === 'done' && (
        <RevealingScroll>
          <DoneStep sheet={handle} />
        </RevealingScroll>
      )}
      {step === 'logs' && <LogList sheet={handle} />}
      {step === 'form' && (
        <RevealingScroll>
          <LogForm sheet={handle} />
        </RevealingScroll>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: size[12], cursor: 'auto' },
  busy: { opacity: 0.5 },
});
