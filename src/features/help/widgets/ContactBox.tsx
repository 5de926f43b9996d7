/*
 * Puts a title beside a contact button and leaves what a press does to the parent.
 */
import { Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Tappable } from '@/ui/kit/buttons/Tappable';
import { normalScale } from '@/ui/theme';
import { helpStyles } from './helpStyles';

interface ContactBoxProps {
  title: string;
  /**
   * A minimum before scaling, not a fixed width: normalScale is applied to it here, so pass the
   * plain number, such as 148. A longer translation can still widen the button.
   */
  buttonWidth: number;
  onPress: () => void;
}

/** Leads to the help desk's form. */
export function ContactBox({ title, buttonWidth, onPress }: ContactBoxProps) {
  const translate = useTranslate();
  return (
    <View style={helpStyles.contactBox}>
      <Text style={[helpStyles.itemTitle, { flexShrink: 1 }]}>{title}</Text>
      <Tappable onPress={onPress} style={[helpStyles.outlined, { minWidth: normalScale(buttonWidth) }]}>
        <Text style={helpStyles.outlinedText}>{translate('fendra_app.helpAndSupport.contact_us')}</Text>
      </Tappable>
    </View>
  );
}
