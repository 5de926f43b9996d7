/*
 * Opens a document with PDF.js and appends a canvas for each page, waiting for one before starting
 * the next so that their order holds. `onFirst` is called as soon as page one is in place. An
 * abort destroys the loading task.
 */
import { getDocument, GlobalWorkerOptions, type PDFPageProxy } from 'pdfjs-dist/legacy/build/pdf.mjs';

/** As wide as the place, and sharp on its screen. */
async function drawPage(page: PDFPageProxy, place: HTMLElement) {
  const canvas = document.createElement('canvas');
  const width = page.getViewport({ scale: 1 }).width;
  // In a place 400 CSS pixels wide with a pixel ratio of 2, a page 600 wide gets the scale 800 /
  // 600: the canvas is 800 pixels across and shown at 400.
  const viewport = page.getViewport({ scale: (place.clientWidth * window.devicePixelRatio) / width });
  Object.assign(canvas, { width: viewport.width, height: viewport.height });
  Object.assign(canvas.style, { display: 'block', width: '100%' });
  await page.render({ canvas, viewport }).promise;
  place.append(canvas);
}

/** Puts the pages of a document below one another. */
export async function drawPages(address: string, place: HTMLElement, left: AbortSignal, onFirst: () => void): Promise<void> {
  GlobalWorkerOptions.workerPort ??= new Worker(new URL('./pdfWorker.web', window.location.href));
  const loading = getDocument({ url: address, isEvalSupported: false });
  left.addEventListener('abort', () => void loading.destroy());
  const pages = await loading.promise;
  // Whatever stood here before stays visible until the new document is open.
  place.replaceChildren();
  for (let number = 1; number <= pages.numPages; number++) {
    await drawPage(await pages.getPage(number), place);
    if (number === 1) onFirst();
  }
}
