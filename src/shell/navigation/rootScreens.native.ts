/*
 * Gathers the phone's root screens, the web page among them.
 */
import Splash from '../screens/Splash';
import WebPage from '../screens/WebPage';
import { AuthStack } from './AuthStack';

export const rootScreens = { Splash, WebPage, AuthStack };
