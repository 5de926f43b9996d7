/*
 * Runs checkPermission over a table of ids and rights: one granting id is enough for a right, but
 * every right in the list must be granted.
 */
import { checkPermission } from './rights';

/**
 * LOGS:VIEW is true for the client alone, TEAM:VIEW for the organisation alone.
 */
const permissions = {
  'LOGS:VIEW': { 501: true, 'org-demo': false },
  'TEAM:VIEW': { 501: '', 'org-demo': true },
};

it.each([
  ['the client', { clientId: 501, orgId: 'org-demo' }, ['LOGS:VIEW'], true],
  ['the organisation, when the client has none', { clientId: 501, orgId: 'org-demo' }, ['TEAM:VIEW'], true],
  ['the organisation alone', { clientId: null, orgId: 'org-demo' }, ['TEAM:VIEW'], true],
  ['nobody', {}, ['TEAM:VIEW'], false],
  ['every right', { clientId: 501, orgId: 'org-demo' }, ['LOGS:VIEW', 'MISSING:VIEW'], false],
])('looks for a right of %s', (_, ids, checkFor, isGranted) => {
  expect(checkPermission({ permissions, ...ids, checkFor })).toBe(isGranted);
});
