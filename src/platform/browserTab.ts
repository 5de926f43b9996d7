/** Fails where the browser blocks it, as it does some seconds after the last press. */
export function openTab(url: string): void {
  const tab = window.open(url, '_blank');
  if (!tab) throw new Error('The browser blocked a new tab.');
  tab.opener = null;
}
