/*
 * Draws the samples of the kit as one scrolling page, with the language choice on top. The table
 * of groups decides what appears: each entry becomes a heading with its component below. The page
 * is the single screen of a stack in a navigation container of its own, since App draws it in
 * place of NavigationRoot.
 */
import { NavigationContainer } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, columnWidth, font } from '@/ui/theme';
import { createStackNavigator } from '../navigation/navigators/stack';
import { Buttons } from './groups/Buttons';
import { Calendars } from './groups/Calendars';
import { Downloads } from './groups/Downloads';
import { Feedback } from './groups/Feedback';
import { Fields } from './groups/Fields';
import { Filters } from './groups/Filters';
import { Headers } from './groups/Headers';
import { Layers } from './groups/Layers';
import { Lists } from './groups/Lists';
import { Loaders } from './groups/Loaders';
import { Months } from './groups/Months';
import { Overlays } from './groups/Overlays';
import { Pages } from './groups/Pages';
import { Pictures } from './groups/Pictures';
import { TabSamples } from './groups/TabSamples';
import { Unopened } from './groups/Unopened';
import { LanguageChoice } from './LanguageChoice';

/**
 * The keys are the headings as well as the React keys, and their order is the order on the page. A
 * new group needs only an entry here.
 */
const groups = {
  Pages,
  Tabs: TabSamples,
  Buttons,
  Fields,
  Filters,
  Calendars,
  Months,
  Lists,
  Overlays,
  Layers,
  Headers,
  Loaders,
  Feedback,
  Pictures,
  Downloads,
  'Unopened pages': Unopened,
};
/**
 * Created once, outside the components: a new navigator at each render would be another component
 * type, and React would mount the whole page anew.
 */
const Stack = createStackNavigator();

/** Not a list itself: the lists among the samples wouldn't scroll inside another one. */
const Groups = () => (
  <ScrollView style={styles.page} contentContainerStyle={styles.column} keyboardShouldPersistTaps="handled">
    <LanguageChoice />
    {Object.entries(groups).map(([name, Group]) => (
      <View key={name} style={styles.group}>
        <Text accessibilityRole="header" style={styles.heading}>
          {name}
        </Text>
        <Group />
      </View>
    ))}
  </ScrollView>
);

/** Every component of the kit with its states, for whoever works on them. Only the development build has it. */
export default function KitPage() {
  // With documentTitle disabled, the container leaves the title of the browser's tab alone.
  return (
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Kit" component={Groups} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.blueFive },
  column: { width: '100%', maxWidth: columnWidth, alignSelf: 'center', padding: 16 },
  group: { marginBottom: 24 },
  heading: { marginBottom: 12, color: colors.navyBlue, ...font.interBold, fontSize: 20 },
});
