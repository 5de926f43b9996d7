const chosenBySpace = '[role=radio],[role=checkbox],[role=switch],[role=tab]';

/** React Native's browser layer knows the space key for buttons alone. */
export function pressBySpaceKey(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  if (event.key !== ' ' || !target.matches(chosenBySpace)) return;
  event.preventDefault(); // the page would scroll
  if (!event.repeat) target.click();
}
