/*
 * Opens this app's page in the phone's settings, without waiting.
 */
import { Linking } from 'react-native';

export const openSettings: (() => void) | undefined = () => void Linking.openSettings();
