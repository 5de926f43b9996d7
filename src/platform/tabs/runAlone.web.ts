import type { RunAlone } from './types';

/** What a tab stores reaches the others with a delay, so the next turn begins a little later. */
const settling = 200;

export const runAlone: RunAlone = (name, work) =>
  new Promise((resolve, reject) => {
    const takeTurn = async () => {
      await work().then(resolve, reject);
      await new Promise((settled) => setTimeout(settled, settling));
    };
    navigator.locks.request(name, takeTurn).catch(reject);
  });
