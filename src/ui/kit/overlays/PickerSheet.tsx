import { OptionList } from '../filters/OptionList';
import { BottomSlider } from './BottomSlider';
import { SheetTitle } from './SheetTitle';

interface PickerSheetProps {
  isOpen: boolean;
  title: string;
  options: readonly { key: string; text: string }[];
  chosen?: string;
  /** Choosing doesn't close the sheet. */
  onChoose: (key: string) => void;
  onClose: () => void;
}

const nothing = () => undefined;

/** One of a few texts, for a field of a form. */
export const PickerSheet = ({ isOpen, title, options, chosen, onChoose, onClose }: PickerSheetProps) => (
  <BottomSlider isOpen={isOpen} isPotrait sliderHeight={0.6} onClose={onClose} outerPress={onClose} label={title} sliderStyles={{ padding: 16 }}>
    <SheetTitle title={title} onClose={onClose} />
    <OptionList
      look="radio"
      searchedText=""
      onSearch={nothing}
      options={options.map(({ key, text }) => ({ key, name: text }))}
      idOf={({ key }) => key}
      isTicked={({ key }) => key === chosen}
      onPress={({ key }) => onChoose(key)}
    />
  </BottomSlider>
);
