/*
 * Fills the page with a picture and a translated message when there are no folders to list; it
 * takes no props and offers no action, since there is nothing to open.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import { DocErrorIcon } from '../pictures';

export function NoDocuments() {
  const translate = useTranslate();
  return (
    <View style={styles.place}>
      <DocErrorIcon />
      <Text style={[texts.heading, styles.text]}>{translate('fendra_app.document_center.no_documents_message')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: size[16], paddingTop: 110, paddingHorizontal: size[24] },
  text: { textAlign: 'center' },
});
