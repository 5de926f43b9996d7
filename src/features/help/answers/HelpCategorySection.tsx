/*
 * Covers two levels of the help topics with one component: the categories of a module, then the
 * questions of a category. The params alone decide which level shows. Both draw their entries with
 * Rows and send an event before they navigate. Below the list, people who may raise tickets find
 * whom to turn to: the supervisor at the first level, the contact form and a call back at the
 * second.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useParams } from '@/services/navigation';
import { verticalScale } from '@/ui/theme';
import { getCategoriesByModule, getModulesTranslated, getSubCategoriesByModule, getTranslatedSubModule } from '../catalogue';
import { useMayRaiseTickets } from '../desk/useMayRaiseTickets';
import { onPressContactUs, onPressFaq } from '../pageEvents';
import { HeaderPicture } from '../pictures/HeaderPicture';
import { moduleIconName } from '../pictures/moduleIcons';
import type { Entry } from '../types';
import { CallBackCTA } from '../widgets/CallBackCTA';
import { ContactBox } from '../widgets/ContactBox';
import { ContactSupervisor } from '../widgets/ContactSupervisor';
import { FaqCategoryListItem } from '../widgets/FaqCategoryListItem';
import { HelpPage } from '../widgets/HelpPage';
import { helpStyles } from '../widgets/helpStyles';
import { useSupervisor } from '../widgets/useSupervisor';

/** The categories of a module, or the questions of one of them. */
export default function HelpCategorySection() {
  const { module, category } = useParams<'HelpCategorySection'>();
  // Each level is a component of its own because they call different hooks, whose order must not
  // change between renders. An empty category counts as none.
  return category ? <Questions module={module} category={category} /> : <Categories module={module} />;
}

function Categories({ module }: { module: string }) {
  // The result isn't used: the catalogue functions are given no translate function, so this call
  // is what ties the component to the language.
  useTranslate();
  const navigation = useNavigation();
  const { supervisorDetails } = useParams<'HelpCategorySection'>();
  const mayRaiseTickets = useMayRaiseTickets();
  // Starts from the supervisor that the help page passed along, if it had one.
  const supervisor = useSupervisor(mayRaiseTickets, supervisorDetails);
  return (
    <HelpPage
      title={getModulesTranslated(module)}
      headerImage={<HeaderPicture name={moduleIconName(module)} size={76} below={24} />}
    >
      <Rows
        entries={getCategoriesByModule(module)}
        onPress={({ key }) => {
          onPressFaq(module, key);
          // Adding the category to the params is what selects the questions instead of the
          // categories.
          navigation.navigate('HelpCategorySubSection', { module, category: key });
        }}
      />
      {mayRaiseTickets && supervisor?._id && (
        <View style={styles.foot}>
          <ContactSupervisor data={supervisor} moduleName={module} />
        </View>
      )}
    </HelpPage>
  );
}

function Questions({ module, category }: { module: string; category: string }) {
  const translate = useTranslate();
  const navigation = useNavigation();
  const mayRaiseTickets = useMayRaiseTickets();
  // A category without a title of its own falls back to the name of its module.
  return (
    <HelpPage title={getTranslatedSubModule(module, category) ?? getModulesTranslated(module)}>
      <Rows
        entries={getSubCategoriesByModule(module, category)}
        onPress={({ key, text }) => {
          // The event gets the question as the user reads it, but the route gets its key, by which
          // the next page finds the answer. The two must not be swapped.
          onPressFaq(module, category, text);
          navigation.navigate('HelpSubCategoryDetail', { module, category, subCategory: key });
        }}
      />
      {mayRaiseTickets && (
        <View style={styles.foot}>
          <ContactBox
            title={translate('fendra_app.helpAndSupport.contact_us_title')}
            buttonWidth={120}
            onPress={() => {
              // The form receives the same module and category as the event, so the user needn't
              // choose the topic again.
              onPressContactUs(module, category);
              navigation.navigate('HelpZendeskForm', { module, category });
            }}
          />
          <CallBackCTA moduleName={module} category={category} />
        </View>
      )}
    </HelpPage>
  );
}

/**
 * Keys have to be unique within one list. The last row is told apart by its index: of three
 * entries, the one at index 2. No entries give an empty section.
 */
const Rows = ({ entries, onPress }: { entries: Entry[]; onPress: (entry: Entry) => void }) => (
  <View style={[helpStyles.section, styles.rows]}>
    {entries.map((entry, index) => (
      <FaqCategoryListItem
        key={entry.key}
        title={entry.text}
        isLastItem={index === entries.length - 1}
        onPressItem={() => onPress(entry)}
      />
    ))}
  </View>
);

/**
 * Flattening turns the shared style into a plain object that can be spread. The automatic top
 * margin comes after the spread so that it wins, and it pushes the foot to the bottom when the
 * list is short.
 */
const styles = StyleSheet.create({
  rows: { marginTop: verticalScale(16), marginBottom: verticalScale(16) },
  foot: { ...StyleSheet.flatten(helpStyles.section), marginTop: 'auto' },
});
