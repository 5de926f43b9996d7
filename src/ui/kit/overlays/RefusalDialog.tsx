import { StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, size } from '@/ui/theme';
import { Button } from '../buttons/Button';
import { Refusal } from '../page/Refusal';
import { Overlay } from './Overlay';

interface RefusalDialogProps {
  /** The dialog shows while there is one. */
  failure: unknown;
  onLeave: () => void;
}

/** Says why a form was refused for good. Its one button leaves the form. */
export function RefusalDialog({ failure, onLeave }: RefusalDialogProps) {
  const translate = useTranslate();
  return (
    <Overlay isOpen={failure !== undefined} onBack={onLeave} dimStyle={styles.dim} contentStyle={styles.card}>
      <Refusal failure={failure} />
      <Button title={translate('fendra_app.leaves.applyforleave.ok')} onPress={onLeave} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  dim: { alignItems: 'center', justifyContent: 'center', padding: size[24] },
  card: { width: '100%', maxWidth: size[320], gap: size[20], padding: size[24], borderRadius: size[16], backgroundColor: colors.white },
});
