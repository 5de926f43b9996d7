/** Shows a popover above every dialog that is open. An older browser has none, and shows it on the page. */
export function raise(notice: HTMLElement) {
  notice.hidePopover?.();
  notice.showPopover?.();
}

/** A part of the page in which one notice at a time shows for a while. */
export function createNoticeRegion(shownFor: number) {
  let region: HTMLElement | undefined;
  let timer: ReturnType<typeof setTimeout>;

  /** A screen reader only tells what changes in a region that is there already. */
  const getRegion = () => {
    if (region) return region;
    region = document.createElement('div');
    region.setAttribute('role', 'status');
    document.body.append(region);
    return region;
  };

  return function show(notice: HTMLElement) {
    getRegion().replaceChildren(notice);
    clearTimeout(timer);
    timer = setTimeout(() => notice.remove(), shownFor);
  };
}
