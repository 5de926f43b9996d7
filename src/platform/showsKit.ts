/** In development an address of its own shows the kit's components in place of the app. */
export const showsKit = __DEV__ && globalThis.location?.pathname === '/kit';
