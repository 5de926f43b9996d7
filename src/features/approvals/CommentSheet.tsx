/*
 * Shows a sheet in which the reason of a refusal is typed and sent. The outer component owns the
 * sheet and notes in a ref whether a refusal is on its way. The form inside holds the text and
 * sends it through useSending, which calls the wrapped onReject; that wrapper sets the ref, awaits
 * the owner's function and clears the ref again. Closing reads the ref to know whether the person
 * must be told that the sending goes on.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, Text, View, type TextInput } from 'react-native';
import { useTranslate } from '@/languages';
import { SendButton } from '@/ui/kit/buttons/SendButton';
import { CommentBox } from '@/ui/kit/fields/CommentBox';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { tellGoesOn } from '@/ui/kit/overlays/tellGoesOn';
import { Refusal } from '@/ui/kit/page/Refusal';
import { texts } from '@/ui/kit/page/texts';
import { useSending, type Send } from '@/ui/kit/page/useSending';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

interface CommentSheetProps {
  isOpen: boolean;
  onClose: () => void;
  /** Sends the refusal with what was typed. When that fails, the reason shows and the comment stays. */
  onReject: (comment: string) => ReturnType<Send>;
}

/**
 * Asks for the reason of a refusal. Its owner closes it when the refusal has arrived. Who closes it earlier gets a
 * dialog after a failure.
 */
export function CommentSheet({ isOpen, onClose, onReject }: CommentSheetProps) {
  const translate = useTranslate();
  // A ref and not state: nothing drawn here depends on it, and close sees its present value
  // whichever render it came from.
  const isSending = useRef(false);
  // Closing doesn't cancel the refusal. The slider and the form's title both close through here,
  // so each way out gives the same notice.
  const close = () => {
    if (isSending.current) tellGoesOn();
    onClose();
  };
  const reject: typeof onReject = async (comment) => {
    isSending.current = true;
    try {
      // The await matters: without it the finally block would clear the flag at once, while the
      // refusal is still on its way. A refusal that throws clears it too.
      return await onReject(comment);
    } finally {
      isSending.current = false;
    }
  };
  return (
    <BottomSlider
      isOpen={isOpen}
      isPotrait
      sliderHeight={0.38}
      onClose={close}
      outerPress={close}
      label={translate('fendra_app.team_page.leave_approval.add_comment')}
      hasFields
    >
      <CommentForm onClose={close} onReject={reject} />
    </BottomSlider>
  );
}

function CommentForm({ onClose, onReject }: Omit<CommentSheetProps, 'isOpen'>) {
  const translate = useTranslate();
  const [comment, setComment] = useState('');
  // The function is made anew with each render, so it carries the comment as last typed.
  const { isSending, failure, send } = useSending(() => onReject(comment));
  const field = useRef<TextInput>(null);
  useEffect(() => {
    // Android opens the keyboard only once the sheet has stopped moving.
    const timer = setTimeout(() => field.current?.focus(), 50);
    // A form that goes away within those 50 ms leaves no timer behind.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.form}>
      <Image source={icons.rectangleBar} style={styles.bar} resizeMode="contain" />
      <SheetTitle title={translate('fendra_app.team_page.leave_approval.add_comment')} onClose={onClose} />
      <View>
        <Text style={texts.small}>{translate('fendra_app.team_page.leave_approval.reason')}</Text>
        <CommentBox
          ref={field}
          autoFocus
          maxLength={60}
          accessibilityLabel={translate('fendra_app.team_page.leave_approval.reason')}
          value={comment}
          onChangeText={setComment}
          style={styles.field}
        />
      </View>
      <Refusal failure={failure} />
      <SendButton
        title={translate('fendra_app.team_page.leave_approval.reject_request')}
        disabled={!comment}
        isSending={isSending}
        onPress={send}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1, gap: size[16] },
  field: { marginTop: size[4] },
  bar: { alignSelf: 'center', width: size[48], height: size[4] },
});
