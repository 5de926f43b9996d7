/*
 * Asks whether a leave takes the full day or half of it, and shows the choice of the half only for
 * a half day. The caller holds both the values and the name of the open list, and has to update
 * them from onToggle and onChange.
 */
import { useTranslate } from '@/languages';
import { ChoiceField } from '@/ui/kit/fields/ChoiceField';
import type { Application } from './application';

export type Session = Pick<Application, 'duration' | 'slot'>;
/**
 * These names differ from the fields they stand for: "session" opens the list for duration and
 * "period" the one for slot. An openList of "duration" would open neither.
 */
export type SessionList = 'session' | 'period';

interface SessionFieldsProps {
  session: Session;
  openList?: string;
  onToggle: (list: SessionList) => void;
  /**
   * Gets just the changed field, such as { slot: 'SECOND_HALF' }, so the caller has to merge it.
   */
  onChange: (change: Partial<Session>) => void;
}

/** Full or half day, and which half. */
export function SessionFields({ session: { duration, slot }, openList, onToggle, onChange }: SessionFieldsProps) {
  const translate = useTranslate();
  // The casts below hold only while the choices offer no key beyond those that Application allows.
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
        isOpen={openList === 'session'}
        onToggle={() => onToggle('session')}
        onSelect={(key) => onChange({ duration: key as Session['duration'] })}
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
          isOpen={openList === 'period'}
          onToggle={() => onToggle('period')}
          onSelect={(key) => onChange({ slot: key as Session['slot'] })}
        />
      )}
    </>
  );
}
