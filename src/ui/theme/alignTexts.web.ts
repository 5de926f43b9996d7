/** A phone begins every text at the left, whatever its script. A browser would put Arabic at the right, away from what it belongs to. */
export function alignTexts() {
  const sheet = document.querySelector<HTMLStyleElement>('#react-native-stylesheet')?.sheet;
  for (const rule of sheet?.cssRules ?? []) {
    if (rule instanceof CSSStyleRule && rule.style.textAlign === 'start') rule.style.textAlign = 'left';
  }
}
