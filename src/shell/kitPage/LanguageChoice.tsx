/*
 * Lets the reader of the kit page switch its language, passing the chosen label on as both base
 * language and base locale.
 */
import { setBaseLanguage, setBaseLocale } from '@/languages';
import { Dropdown } from '@/ui/kit';
import { Sample } from './Sample';

const languages = ['en_IN', 'hi_IN', 'bn_IN', 'ta_IN', 'ar_AE', 'id_ID', 'zh_Hant_TW'].map((label) => ({ label }));

/**
 * Runs only on a choice: the first entry is merely displayed as the default.
 */
const choose = ({ label }: { label: string }) => {
  void setBaseLanguage(label);
  void setBaseLocale(label);
};

export const LanguageChoice = () => (
  <Sample name="Language of the page">
    <Dropdown accessibilityLabel="Language of the page" data={languages} defaultValue={languages[0]} onSelect={choose} />
  </Sample>
);
