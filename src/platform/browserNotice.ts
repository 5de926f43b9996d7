/** Shows a popover above every open dialog. An older browser has no popovers, and shows the notice on the page. */
export function raise(notice: HTMLElement) {
  notice.hidePopover?.();
  notice.showPopover?.();
}

/** A part of the page in which one notice at a time shows for a while. */
export function createNoticeRegion(shownFor: number) {
  let region: HTMLElement | undefined;
  let timer: ReturnType<typeof setTimeout>;

  /** Makes the region before the first notice: a screen reader reads only changes in a region that exists already. */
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
