/**
 * Lets a browser begin Arabic texts at the left, as phones do here. At the right they would stand away from their
 * labels and icons.
 */
export function alignTexts() {
  const sheet = document.querySelector<HTMLStyleElement>('#react-native-stylesheet')?.sheet;
  for (const rule of sheet?.cssRules ?? []) {
    if (rule instanceof CSSStyleRule && rule.style.textAlign === 'start') rule.style.textAlign = 'left';
  }
}
