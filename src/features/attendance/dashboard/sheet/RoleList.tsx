/*
 * Lists the roles of a site as a radio group and marks the default one in its label. The choice
 * itself is kept by the parent.
 */
import { ScrollView } from 'react-native';
import { useTranslate } from '@/languages';
import type { SiteRole } from '@/store/types';
import { ChoiceRow } from './ChoiceRow';

interface RoleListProps {
  roles: readonly SiteRole[];
  chosenId?: string;
  onPick(role: SiteRole): void;
}

export function RoleList({ roles, chosenId, onPick }: RoleListProps) {
  const translate = useTranslate();
  const usual = translate('fendra_app.tavrel_and_shifts.default');
  // The row's id is ignored on a press, because the closure already holds the whole role. Pressing
  // the chosen role again does nothing.
  return (
    <ScrollView role="radiogroup">
      {roles.map((role) => (
        <ChoiceRow
          key={role._id}
          id={role.roleId}
          label={role.isDefault ? `${role.roleName} (${usual})` : role.roleName}
          isChosen={role.roleId === chosenId}
          onPick={() => role.roleId !== chosenId && onPick(role)}
        />
      ))}
    </ScrollView>
  );
}
