import { createNoticeRegion } from '../browserNotice';
import { cssFont } from '../letters';

const look = `
  position: fixed; bottom: 72px; left: 50%; transform: translateX(-50%); z-index: 10000; box-sizing: border-box;
  width: max-content; max-width: min(328px, 100% - 32px); padding: 12px 20px; border-radius: 24px; background: #050F24;
  color: #fff; font: ${cssFont('regular', '14px/20px')}; text-align: center; pointer-events: none;`;

const show = createNoticeRegion(3000);

export function showToast(message: string) {
  const bubble = document.createElement('div');
  bubble.style.cssText = look;
  bubble.textContent = message;
  show(bubble);
}
