/*
 * Draws the oldest open alert as a card in a modal. The queue lives in `openAlerts`: the host
 * subscribes to it and renders its first entry, and an answer removes that entry, which brings up
 * the next. With an empty queue nothing is drawn.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { letters } from '../letters';
import { tapGuard } from '../tapGuard';
import { openAlerts } from './openAlerts';
import { buttonColours, type Alert, type DialogButton } from './types';

/** Shows what `dialogs.alert` says over the whole app. The root renders it once. */
export function AlertHost() {
  // `first` gives the same object until the head of the queue changes. React needs that: a new
  // object at each read would make it render again and again.
  const alert = useSyncExternalStore(openAlerts.subscribe, openAlerts.first);
  return alert && <AlertCard alert={alert} />;
}

function AlertCard({ alert }: { alert: Alert }) {
  const { title, message, buttons, isCancelable } = alert;
  // The next alert reuses this mounted card, so the effect depends on `alert` to start the guard
  // anew for each one.
  useEffect(() => tapGuard.start(), [alert]);
  // The alert leaves the queue before the button's own work runs, so a handler that throws can't
  // keep it on the screen. An alert that the handler adds joins the end of the queue.
  const answer = (button?: DialogButton) => {
    openAlerts.remove(alert);
    button?.onPress?.();
  };
  // Android's back button calls `onRequestClose`: it takes away a cancelable alert without running
  // any button, and leaves others standing. The texts serve as keys below, so the buttons of one
  // alert need different texts.
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={() => isCancelable && answer()}>
      <View {...tapGuard.holder} accessibilityViewIsModal style={styles.dim}>
        <View role="alertdialog" style={styles.card}>
          {!!title && (
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          )}
          {!!message && <Text style={styles.message}>{message}</Text>}
          <View style={styles.buttons}>
            {buttons.map((button) => (
              <Pressable key={button.text} role="button" onPress={() => answer(button)} style={styles.button}>
                <Text style={[styles.label, { color: buttonColours[button.style ?? 'default'] }]}>{button.text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dim: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  card: { width: '100%', maxWidth: 312, padding: 24, paddingBottom: 12, gap: 8, borderRadius: 16, backgroundColor: '#ffffff' },
  title: { ...letters.bold, color: '#050F24', fontSize: 18, lineHeight: 24 },
  message: { ...letters.regular, color: '#050F24', fontSize: 14, lineHeight: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginRight: -12, marginTop: 4 },
  button: { minWidth: 64, minHeight: 48, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  label: { ...letters.semiBold, fontSize: 14 },
});
