/*
 * Shows the answer to a question as bullet points, or as the page of tax tables for one special
 * key, and asks below whether it helped. The params carry keys; the catalogue turns them into the
 * title, the question and the lines of the answer. The feedback widget gets callbacks for yes, no
 * and the contact form, each of which reports the same module, category and question.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useParams } from '@/services/navigation';
import { normalScale, verticalScale } from '@/ui/theme';
import { getQuestion, getSubCategoryDetailByModule, getTranslatedSubModule } from '../catalogue';
import { useMayRaiseTickets } from '../desk/useMayRaiseTickets';
import { onPressContactUsPostRelevance, onPressHelpRelevantNo, onPressHelpRelevantYes } from '../pageEvents';
import ITDeclarationFAQ from '../taxSlabs/ITDeclarationFAQ';
import { CategoryDetailFeedback } from '../widgets/CategoryDetailFeedback';
import { HelpPage } from '../widgets/HelpPage';
import { helpStyles } from '../widgets/helpStyles';

/** A question that no category holds yet: its answer is a page of tables. */
const taxSlabs = 'find_tax_slabs';

/** The answer to one question, and whether it has helped. */
export default function HelpSubCategoryDetail() {
  useTranslate();
  const navigation = useNavigation();
  const { module, category, subCategory } = useParams<'HelpSubCategoryDetail'>();
  const mayRaiseTickets = useMayRaiseTickets();
  // Looked up by its key alone, so it doesn't depend on the category. The text, not the key,
  // serves as heading and goes into the events and the feedback widget.
  const question = getQuestion(subCategory);
  // Each line of an answer is its own React key, so two equal lines within one answer would clash.
  return (
    <HelpPage noBackground title={getTranslatedSubModule(module, category)}>
      <Text accessibilityRole="header" style={[helpStyles.question, styles.question]}>
        {question}
      </Text>
      <View style={styles.answer}>
        {subCategory === taxSlabs ? (
          <ITDeclarationFAQ />
        ) : (
          getSubCategoryDetailByModule(module, category, subCategory).map((line) => (
            <Text key={line} style={helpStyles.answer}>{`• ${line}`}</Text>
          ))
        )}
      </View>
      <View style={styles.feedback}>
        <CategoryDetailFeedback
          onPressYes={() => onPressHelpRelevantYes(module, category, question)}
          onPressNo={() => onPressHelpRelevantNo(module, category, question)}
          isTicketingEnabled={mayRaiseTickets}
          navigateToZendeskForm={() => {
            // This event differs from the one for the contact box in the list of questions, which
            // keeps apart those who asked for help after reading an answer.
            onPressContactUsPostRelevance(module, category, question);
            navigation.navigate('HelpZendeskForm', { module, category });
          }}
          moduleName={module}
          category={category}
          subCategory={question}
        />
      </View>
    </HelpPage>
  );
}

/**
 * The automatic top margin keeps the feedback at the bottom under a short answer; the padding
 * keeps a gap when a long answer leaves no room to spare.
 */
const styles = StyleSheet.create({
  question: { marginHorizontal: normalScale(24) },
  answer: { padding: normalScale(24) },
  feedback: { marginTop: 'auto', marginHorizontal: normalScale(16), marginBottom: verticalScale(40), paddingTop: verticalScale(16) },
});
