// What takes long, and few journeys are about. These functions run in the page.

declare global {
  interface Window {
    keepApp?(): Promise<unknown>;
  }
}

/** Leaves it to the journey when the app is kept for a start without a network. */
export function keepAppWhenAsked() {
  const worker = window.ServiceWorkerContainer?.prototype;
  if (!worker) return; // a page of another origin
  const { register } = worker;
  worker.register = () => new Promise(() => undefined);
  window.keepApp = () => register.call(navigator.serviceWorker, '/sw.js');
}

/** The camera then offers its button at once. */
export function loseFaceFinder() {
  const { fetch } = window;
  window.fetch = (question, init) =>
    String(question).includes('/models/') ? Promise.resolve(new Response(null, { status: 404 })) : fetch(question, init);
}

/** Presses count as soon as a screen or sheet has changed: a journey that never taps twice needn't wait. */
export function liftTapGuard() {
  addEventListener('DOMContentLoaded', () => {
    const style = document.createElement('style');
    style.textContent = 'body > div[style*="z-index: 2147483647"], dialog > div[style*="z-index: 2147483647"] { pointer-events: none }';
    document.head.append(style);
  });
}
