/*
 * Draws one coloured view, as the least that an app can cost.
 */
import { registerRootComponent } from 'expo';
import { View } from 'react-native';

const App = () => <View style={{ flex: 1, backgroundColor: 'navy' }} />;

registerRootComponent(App);
