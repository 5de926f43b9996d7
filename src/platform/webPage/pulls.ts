const kinds = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;

/** The page's touches in the app's own terms. Only distances count, so each point stays where it is in the page. */
function copyOf(event: TouchEvent, frame: HTMLElement) {
  const copy = (touches: TouchList) =>
    Array.from(touches, ({ identifier, clientX, clientY }) => new Touch({ identifier, clientX, clientY, target: frame }));
  const touches = copy(event.touches);
  const changedTouches = copy(event.changedTouches);
  const { cancelable } = event;
  return new TouchEvent(event.type, { touches, targetTouches: touches, changedTouches, bubbles: true, cancelable });
}

/** Passes a page's touches on to the app around its frame, so that a refresh control there can follow a pull. */
export function yieldPulls(page: Window, frame: HTMLElement, mayYield: () => boolean) {
  for (const type of kinds)
    page.addEventListener(
      type,
      (event) => {
        if (mayYield() && !frame.dispatchEvent(copyOf(event, frame))) event.preventDefault();
      },
      { passive: false },
    );
}
