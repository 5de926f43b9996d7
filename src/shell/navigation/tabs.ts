/*
 * Joins each tab's name to its content, label and picture, and for two of them to an analytics
 * event. Home, MyTeam and Profile hold a stack with routes of its own, while Feeds and
 * Notifications show a single screen.
 */
import type { ComponentType } from 'react';
import type { TranslationKey } from '@/languages';
import type { VectorName } from '@/ui/pictures/vector';
import { screens } from './screens';
import { AppStack, ProfileStack, TeamStack } from './stacks';

interface Tab {
  /**
   * `showsTabBar` compares these names as plain strings, so a rename has to be made there too.
   * Home, MyTeam and Profile are also the names of their stacks' start routes.
   */
  name: 'Home' | 'Feeds' | 'MyTeam' | 'Notifications' | 'Profile';
  content: ComponentType;
  label: TranslationKey;
  picture: VectorName;
  /** The analytics event of a press. */
  pressEvent?: string;
}

/** The tabs from left to right. `gates.ts` says who has them. */
export const tabs: readonly Tab[] = [
  {
    name: 'Home',
    content: AppStack,
    label: 'fendra_app.home_page.home',
    picture: 'home',
  },
  {
    name: 'Feeds',
    content: screens.FeedsView,
    label: 'fendra_app.home_page.feeds',
    picture: 'feeds',
  },
  {
    name: 'MyTeam',
    content: TeamStack,
    label: 'fendra_app.home_page.team',
    picture: 'team',
  },
  {
    name: 'Notifications',
    content: screens.NotificationCenter,
    label: 'fendra_app.notification_center.notifications',
    picture: 'bell',
    pressEvent: 'ZV_tavrel_ClicksonNotifications',
  },
  {
    name: 'Profile',
    content: ProfileStack,
    label: 'fendra_app.home_page.profile',
    picture: 'person',
    pressEvent: 'ZV_tavrel_Clicksonprofile',
  },
];
