import type { Permissions } from './types';

interface PermissionCheck {
  permissions?: Permissions;
  orgId?: string | number | null;
  clientId?: string | number | null;
  /** Rights such as "MARK_ATTENDANCE:SELF"; all must be granted. */
  checkFor: readonly string[];
}

/** A right counts when it is granted for the client, else for the organisation. */
export const checkPermission = ({ permissions, orgId, clientId, checkFor }: PermissionCheck) =>
  checkFor.every((right) => [clientId, orgId].some((id) => id && permissions?.[right]?.[id]));
