/*
 * Opens the web app at its feeds address, wrapped by crashReports.profile under a fixed name.
 */
import { config } from '@/platform/config';
import { crashReports } from '@/platform/crashReports';
import { HomePWA } from './HomePWA';

const Feeds = () => <HomePWA uri={config.HOMEPAGE_PWA_FEEDS_ENDPOINT} type="FEED" />;

export const FeedsView = crashReports.profile('FeedsView', Feeds);
