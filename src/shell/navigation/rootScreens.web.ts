import Splash from '../screens/Splash';
import { AuthStack } from './AuthStack';

/** The sign-in page lies over a browser's app, and is no screen of it. */
export const rootScreens = { Splash, AuthStack };
