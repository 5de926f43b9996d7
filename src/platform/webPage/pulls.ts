const touches = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;

/** The page's touches in the app's own terms. Only distances count, so each point stays where it is in the page. */
function copyOf(event: TouchEvent, frame: HTMLElement) {
  const copy = ({ identifier, clientX, clientY }: Touch) => new Touch({ identifier, clientX, clientY, target: frame });
  const points = Array.from(event.touches, copy);
  return new TouchEvent(event.type, { touches: points, targetTouches: points, bubbles: true, cancelable: event.cancelable });
}

/** A frame keeps what happens in it to itself: this also tells what lies around it, which may take a pull. */
export function yieldPulls(page: Window, frame: HTMLElement) {
  for (const type of touches)
    page.addEventListener(
      type,
      (event) => {
        if (!frame.dispatchEvent(copyOf(event, frame))) event.preventDefault();
      },
      { passive: false },
    );
}
