/**
 * Names the demo organisation and its client by fixed values.
 */
export const orgId = 'org-demo';
export const orgName = 'Demo Services';
export const client = { client: 501, clientName: 'Demo Client' };
