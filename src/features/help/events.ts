/*
 * Reports presses on the help icon and banner as events.
 */
import { createEvent } from '@/services/events';

export const onPressHelpIcon = (page = '') => createEvent('ZV_help_icon_top_right', { page });

export const onPressHelpBanner = () => createEvent('ZV_help_home_bottom');
