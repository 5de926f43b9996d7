import { StyleSheet, View } from 'react-native';
import { screens } from '../../navigation/screens';
import { Sample } from '../Sample';

const { GuidelinesPage, ITDeclarationFAQ } = screens;

/** Pages that are ready, but that nothing in the app leads to yet. */
export const Unopened = () => (
  <>
    <Sample name="GuidelinesPage">
      <View style={styles.phone}>
        <GuidelinesPage />
      </View>
    </Sample>
    <Sample name="ITDeclarationFAQ">
      <ITDeclarationFAQ />
    </Sample>
  </>
);

const styles = StyleSheet.create({ phone: { height: 640 } });
