/** Written by the language setting, which restarts the app, and read once after that. */
export const changeFlag = 'implemented-change-language';
