import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { icons } from '@/ui/pictures';
import { PickerSheet, type PickerSheetProps } from '../overlays/PickerSheet';
import { Field } from './Field';

interface PickedFieldProps extends Pick<PickerSheetProps, 'options' | 'chosen'> {
  label: string;
  /** The title of the sheet; the field's label unless said. */
  title?: string;
  value: string;
  picture?: ImageSourcePropType;
  /** Without it the value can't be changed. */
  onChoose?: (key: string) => void;
}

/** A field that is filled with one of several texts, from a sheet. */
export function PickedField({ label, title = label, value, picture = icons.downArrow, onChoose, ...list }: PickedFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const choose = (key: string) => {
    onChoose?.(key);
    close();
  };
  return (
    <>
      <Field label={label} value={value} picture={picture} onPress={onChoose && (() => setIsOpen(true))} />
      <PickerSheet {...list} isOpen={isOpen && !!onChoose} title={title} onChoose={choose} onClose={close} />
    </>
  );
}
