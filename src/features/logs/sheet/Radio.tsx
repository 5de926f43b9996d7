import { Image } from 'react-native';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

const picture = { width: size[20], height: size[20] };

/** The mark of a row that is one choice of several; the row itself has the role. */
export const Radio = ({ isChosen }: { isChosen: boolean }) => (
  <Image source={isChosen ? icons.radioButtonOrange : icons.radioButton} style={picture} />
);
