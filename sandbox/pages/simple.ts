/*
 * Makes three plain pages without scripts for places outside the app; the two that show a given
 * text escape it before it enters the markup.
 */
import { escape, layout } from './layout';

export const placePage = (place: string) =>
  layout('Map', `<h1>Map</h1><p>A phone would show the way to:</p><p><b>${escape(place)}</b></p>`);

export const platformPage = (page: string) =>
  layout('Demo Services', `<h1>Demo Services</h1><p>The firm's web platform would show "${escape(page)}" here.</p>`);

export const storePage = () =>
  layout('Store', '<h1>Zelvora Business</h1><p>A phone would update the app here.</p>');
