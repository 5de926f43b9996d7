/*
 * Draws one input for each entry of contactFields and checks it against the pattern of the same
 * name. The phone number passes through localNumber before it is shown, the other values appear as
 * they are.
 */
import { StyleSheet, Text, View } from 'react-native';
import { localNumber } from '@/services/dial';
import { InputRow } from '@/ui/kit/fields/InputRow';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import { officialStyles } from '../shared/officialStyles';
import type { ExitContacts } from '../types';
import { contactFields, patterns } from './contactFields';

/**
 * Without onChange the inputs are disabled and have neither placeholders nor error checks. An
 * empty text is reported as not invalid, so whoever needs a complete set must check for emptiness
 * separately.
 */
interface ContactInputsProps {
  contacts: ExitContacts;
  /** Without it they can't be changed. */
  onChange?: (name: keyof ExitContacts, text: string, isInvalid: boolean) => void;
}

/** How the employee can be reached after the exit. */
export const ContactInputs = ({ contacts, onChange }: ContactInputsProps) => (
  <View style={styles.group}>
    <View style={officialStyles.divider} />
    <Text accessibilityRole="header" style={texts.heading}>
      For future communications
    </Text>
    {contactFields.map(({ name, placeholder, ...field }) => (
      <InputRow
        key={name}
        {...field}
        placeholder={onChange && placeholder}
        value={name === 'phone' ? localNumber(contacts.phone) : contacts[name]}
        regex={patterns[name]}
        checkForErrors={!!onChange && contacts[name] !== ''}
        disabled={!onChange}
        onChangeText={(text, isInvalid) => onChange?.(name, text, text !== '' && isInvalid)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ group: { gap: size[12] } });
