/** Of Arabic, Persian, Hindi and Marathi, Bengali, Tamil, Telugu, Kannada, and of wide Chinese letters. */
const zeros = Array.from('٠۰०০௦౦೦０', (zero) => zero.charCodeAt(0));

/** The text with the digits that services know: some keyboards write those of their own language, also for numbers. */
export const plainDigits = (text: string) =>
  text.replace(/[^\0-\x7f]/g, (character) => {
    const code = character.charCodeAt(0);
    const zero = zeros.find((first) => code >= first && code < first + 10);
    return zero === undefined ? character : String(code - zero);
  });
