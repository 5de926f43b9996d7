/* Runs in the measured page: finds things by role and name, as a person does, and takes the times. */
/* global bench */
const tags = { heading: 'h1, h2, h3', button: 'button', dialog: 'dialog', document: 'iframe' };
const nameOf = (element) => (element.getAttribute('aria-label') || element.title || element.textContent).trim();
const isShown = ({ role, name }) =>
  [...document.querySelectorAll(`[role=${role}], ${tags[role]}`)].some(
    (element) => nameOf(element) === name && element.checkVisibility({ visibilityProperty: true }),
  );

globalThis.bench = {
  paints: [],
  /** When it is there, in milliseconds since the page was opened. */
  shown: (target) =>
    new Promise((resolve) => {
      const look = () => (isShown(target) ? resolve(performance.now()) : requestAnimationFrame(look));
      look();
    }),
  /** The next press, by the clock that frames share. */
  pressed: () =>
    new Promise((resolve) => {
      const tell = ({ timeStamp }) => resolve(performance.timeOrigin + timeStamp);
      addEventListener('click', tell, { capture: true, once: true });
    }),
  /** How long after the next press each is there; nothing for what doesn't come in time. */
  shownAfterPress: async (targets, patience) => {
    const { timeStamp } = await new Promise((resolve) =>
      addEventListener('click', resolve, { capture: true, once: true }),
    );
    const late = new Promise((resolve) => setTimeout(resolve, patience));
    return Promise.all(
      targets.map((target) => Promise.race([bench.shown(target).then((time) => time - timeStamp), late])),
    );
  },
  /** What it took from the last press or key to the next paint; nothing is told of less than 16 ms. */
  takePaint: () => Math.max(0, ...bench.paints.splice(0)),
  firstPaint: () => performance.getEntriesByName('first-paint')[0]?.startTime,
  scriptsUntil: (time) =>
    performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < time)
      .map(({ name }) => new URL(name).pathname),
};

new PerformanceObserver((list) => {
  for (const { name, duration } of list.getEntries()) if (/^(pointer|click|key)/.test(name)) bench.paints.push(duration);
}).observe({ type: 'event', durationThreshold: 16 });
