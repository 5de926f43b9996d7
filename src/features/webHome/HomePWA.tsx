import { later } from '@/ui/kit/page/later';
import { HomeWebViewLoader } from './loaders';
import type { HomePWAProps } from './types';

/** The firm's web app inside a screen of ours: as home page, feeds or profile. */
export const HomePWA = later<HomePWAProps>(() => import('./WebAppHost'), HomeWebViewLoader);
