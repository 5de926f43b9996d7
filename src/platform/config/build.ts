/** Which app and which build this is. */
export const manifest = { name: 'tavrel_employee_app', version: '3.4.2', buildNumber: '3223071' } as const;

export const registration = { name: 'tavrel_employee_app', displayName: 'Zelvora Business' } as const;

/** Links of this scheme belong to the app; sign-in ends with one. */
export const linkScheme = 'oauth2tavrelemployee';
