/*
 * Builds a button that stands in for a notification and passes it to the page's notice region. A
 * tap removes the banner before it runs the caller's `onTap`, so the banner is gone even if that
 * throws.
 */
import { createNoticeRegion } from '../browserNotice';
import { cssFont } from '../letters';

const look = `
  position: fixed; top: 12px; left: 50%; transform: translateX(-50%); z-index: 10000; box-sizing: border-box;
  width: min(480px, 100% - 24px); padding: 14px 18px; border: 0; border-radius: 12px; background: #fff; color: #050F24;
  box-shadow: 0 4px 24px rgba(5, 15, 36, 0.3); font: ${cssFont('regular', '14px/20px')}; text-align: start;
  cursor: pointer;`;

const show = createNoticeRegion(10_000);

/** A notification inside the page, for browsers that show none of their own. */
export function showBanner(title: string, message: string, onTap: () => void) {
  const banner = document.createElement('button');
  const heading = document.createElement('strong');
  heading.textContent = title;
  heading.style.font = cssFont('bold', '14px/20px');
  banner.style.cssText = look;
  // The message is appended as a text node, and the title is set through `textContent`, so markup
  // in either appears as plain text.
  banner.append(heading, document.createElement('br'), message);
  banner.onclick = () => {
    banner.remove();
    onTap();
  };
  show(banner);
}
