/*
 * Shows the supervisor's name and number with a call button. The first mobile contact decides
 * whether the block appears at all. A press hands a tel: address to the system, or opens a dialog
 * when the record can't be called.
 */
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { useTranslate } from '@/languages';
import { openOutside } from '@/services/openOutside';
import type { EmployeeRecord } from '@/store/types';
import { onContactSupervisorShown, onPressContactSupervisor, onPressContactSupervisorError } from '../pageEvents';
import { HelpPicture } from '../pictures/HelpPicture';
import { FaqListItem } from './FaqListItem';
import { helpStyles } from './helpStyles';
import { SupervisorError } from './SupervisorError';

interface ContactSupervisorProps {
  data: Partial<EmployeeRecord>;
  /** The module of the page; "" on the help home. */
  moduleName?: string;
}

/** The first mobile entry, which can lack a number. */
const findMobile = ({ contacts = [] }: Partial<EmployeeRecord>) =>
  contacts.find(({ type }) => String(type).toLowerCase() === 'mobile');

/** Calls the person's supervisor. Nothing shows without a mobile contact. */
export function ContactSupervisor({ data, moduleName = '' }: ContactSupervisorProps) {
  const translate = useTranslate();
  const [hasFailed, setHasFailed] = useState(false);
  const mobile = findMobile(data);
  // Stands above the early return because hooks have to run in the same order in every render. The
  // check for a contact is therefore repeated inside.
  useEffect(() => {
    if (mobile) onContactSupervisorShown(moduleName);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- counted once, when the block appears
  }, []);
  if (!mobile) return null;

  const callSupervisor = () => {
    // Recorded for each press, so one that can't lead to a call records two events: this one and
    // the error.
    onPressContactSupervisor(moduleName);
    // Needs both an id on the record and a number in the entry. A mobile entry with an empty
    // number still shows the block, with "NA" as its description, and a press then ends in the
    // dialog.
    if (data._id && mobile.contact) return void openOutside(`tel:${mobile.contact}`);
    onPressContactSupervisorError(moduleName);
    setHasFailed(true);
  };
  const heading = translate('fendra_app.helpAndSupport.contact_manager');
  return (
    <>
      <Text accessibilityRole="header" style={helpStyles.sectionTitle}>
        {heading}
      </Text>
      <FaqListItem
        title={[data.firstName, data.lastName].filter(Boolean).join(' ') || 'NA'}
        description={mobile.contact || 'NA'}
        icon={<HelpPicture name="UserIcon" size={28} />}
        rightIcon={<HelpPicture name="CallCTA" size={40} />}
        rightIconLabel={heading}
        onPressRightIcon={callSupervisor}
      />
      <SupervisorError visible={hasFailed} onClose={() => setHasFailed(false)} />
    </>
  );
}
