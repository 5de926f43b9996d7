/*
 * Asks how much of the day a leave takes and, for a half day, which half. It keeps no state:
 * values and open list come from the caller, and a choice goes back as a change to one field.
 */
import { useTranslate } from '@/languages';
import { ChoiceField } from '@/ui/kit/fields/ChoiceField';
import type { Application } from './application';

export type PartOfDay = Pick<Application, 'duration' | 'slot'>;

interface PartOfDayFieldsProps {
  part: PartOfDay;
  openList?: string;
  /**
   * Lists go by the names of their fields, "duration" and "slot", so a caller can keep them in one
   * value with lists of its own.
   */
  onToggle: (list: keyof PartOfDay) => void;
  onChange: (change: Partial<PartOfDay>) => void;
}

/** Full or half day, and which half. */
export function PartOfDayFields({ part: { duration, slot }, openList, onToggle, onChange }: PartOfDayFieldsProps) {
  const translate = useTranslate();
  // Going back to a full day hides the second list but does not clear slot; toFormData leaves it
  // out unless the leave is a half day.
  return (
    <>
      <ChoiceField
        label={translate('fendra_app.leaves.leave_session')}
        placeholder="Choose leave type"
        choices={[
          { key: 'FULL_DAY', label: translate('fendra_app.leaves.full_day') },
          { key: 'HALF_DAY', label: translate('fendra_app.leaves.half_day') },
        ]}
        chosen={duration}
        isOpen={openList === 'duration'}
        onToggle={() => onToggle('duration')}
        onSelect={(key) => onChange({ duration: key })}
      />
      {duration === 'HALF_DAY' && (
        <ChoiceField
          label="Period of Day*"
          placeholder="Choose any one"
          choices={[
            { key: 'FIRST_HALF', label: translate('fendra_app.leaves.first_half') },
            { key: 'SECOND_HALF', label: translate('fendra_app.leaves.second_half') },
          ]}
          chosen={slot}
          isOpen={openList === 'slot'}
          onToggle={() => onToggle('slot')}
          onSelect={(key) => onChange({ slot: key })}
        />
      )}
    </>
  );
}
