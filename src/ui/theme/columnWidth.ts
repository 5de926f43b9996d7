/** On a wide window the app is a phone-sized column, at most this wide. */
export const columnWidth = 430;
