const chosenBySpace = '[role=radio],[role=checkbox],[role=switch],[role=tab]';

/** Lets the space key press every control. React Native's browser layer does so only for buttons. */
export function pressBySpaceKey(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  if (event.key !== ' ' || !target.matches(chosenBySpace)) return;
  event.preventDefault(); // the page would scroll
  if (!event.repeat) target.click();
}
