/*
 * Draws the kit's input fields in their various states. Fields whose value must follow the user
 * get a small wrapper component that holds the value in state, passes it down and takes changes
 * back through the field's handler. Samples that only show a look get fixed values and a handler
 * that does nothing. The option lists are built once at module level and shared, so a selected
 * item can be the very object that is in the list.
 */
import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { Dropdown, InputRow, Picker } from '@/ui/kit';
import { ChoiceField } from '@/ui/kit/fields/ChoiceField';
import { Choices } from '@/ui/kit/fields/Choices';
import { CommentBox } from '@/ui/kit/fields/CommentBox';
import { Field, FieldLabel } from '@/ui/kit/fields/Field';
import { MessageField } from '@/ui/kit/fields/MessageField';
import { PickedField } from '@/ui/kit/fields/PickedField';
import { Search } from '@/ui/kit/lists';
import { icons } from '@/ui/pictures';
import { Filling, Sample } from '../Sample';

const nothing = () => {};
/**
 * Ten financial years, newest first: index 0 gives "FY 2026-27", index 6 gives "FY 2020-21" and
 * index 9 gives "FY 2017-18". The second part is a plain number without padding, so a list longer
 * than 18 would reach one digit, as in "FY 2008-9".
 */
const years = Array.from({ length: 10 }, (_, index) => ({ label: `FY ${2026 - index}-${27 - index}` }));
/**
 * "00:00" to "23:00". The index of an entry equals its hour, which the Picker sample relies on.
 */
const hours = Array.from({ length: 24 }, (_, hour) => `${String(hour).padStart(2, '0')}:00`);

/**
 * Makes an InputRow that can be typed into. The given value is only the starting text: it seeds
 * the state once, and a later change of that prop has no effect. onChangeText is left out of the
 * props because the wrapper supplies its own, and value and onChangeText come after the spread so
 * that the state wins.
 */
const Typed = ({ value: first = '', ...props }: Omit<ComponentProps<typeof InputRow>, 'onChangeText'>) => {
  const [value, setValue] = useState(first);
  return <InputRow {...props} value={value} onChangeText={setValue} />;
};

function SearchSample() {
  const [text, setText] = useState('');
  return <Search placeholder="Find a site" searchedText={text} handleOnSearch={setText} />;
}

/**
 * The same string is put under key, text and label, so one list fits ChoiceField, Choices and
 * PickedField, and the chosen key can be shown directly as the value, as GateSample does.
 */
const gates = ['North gate', 'South gate'].map((text) => ({ key: text, text, label: text }));

function GateSample() {
  const [gate, setGate] = useState('');
  return <PickedField label="Gate" value={gate} options={gates} chosen={gate} onChoose={setGate} />;
}

/**
 * ChoiceField gets both its choice and its open state from outside, so this component owns the
 * two. The empty string means no gate chosen yet, since it matches no key in gates.
 */
function ChoiceSample() {
  const [gate, setGate] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  // Keeps the choice and closes the list in one go; without the second call the list would stay
  // open until toggled.
  const choose = (key: string) => {
    setGate(key);
    setIsOpen(false);
  };
  return (
    <ChoiceField
      label="Gate"
      placeholder="Choose a gate"
      choices={gates}
      chosen={gate}
      isOpen={isOpen}
      onToggle={() => setIsOpen(!isOpen)}
      onSelect={choose}
    />
  );
}

function MessageSample() {
  const [message, setMessage] = useState('');
  return <MessageField value={message} onChangeText={setMessage} />;
}

function PickerSample() {
  // The starting hour and the Picker's val both point at index 6, "06:00", and must be changed
  // together, or the caption would disagree with the wheel until the first change. Afterwards only
  // the caption follows the state; val stays 6.
  const [hour, setHour] = useState(hours[6]);
  return (
    <>
      <Picker data={hours} val={6} height={150} itemHeight={40} onChange={setHour} />
      <Filling>{hour}</Filling>
    </>
  );
}

export const Fields = () => (
  <>
    <Sample name="Dropdown">
      <Dropdown accessibilityLabel="Year" data={years} defaultValue={years[6]} onSelect={nothing} />
    </Sample>
    <Sample name="Dropdown, nothing selected">
      <Dropdown accessibilityLabel="Year" data={years} onSelect={nothing} />
    </Sample>
    <Sample name="Dropdown, disabled">
      <Dropdown accessibilityLabel="Year" data={years} defaultValue={years[0]} disabled onSelect={nothing} />
    </Sample>
    <Sample name="Search">
      <SearchSample />
    </Sample>
    <Sample name="InputRow">
      <Typed label="Mobile of a relative" formKey="mobileNumber" placeholder="Ten digits" regex={/^(\d{10})?$/} maxLength={10} />
    </Sample>
    <Sample name="InputRow, invalid">
      <Typed label="E-mail" formKey="email" value="asha@" regex={/^\S+@\S+$/} errorMessage="An address has a name, @ and a domain" />
    </Sample>
    <Sample name="InputRow, not required and disabled">
      <Typed label="Employee code" value="ZV-2041" required={false} disabled />
    </Sample>
    <Sample name="InputRow of several lines">
      <Typed label="What happened" value="The gate was locked at six." multiline />
    </Sample>
    <Sample name="MessageField">
      <MessageSample />
    </Sample>
    <Sample name="FieldLabel with a CommentBox">
      <View style={{ gap: 4 }}>
        <FieldLabel label="Reason" />
        <CommentBox accessibilityLabel="Reason" placeholder="Why it is declined" />
      </View>
    </Sample>
    <Sample name="Field: empty, filled, fixed">
      <View style={{ gap: 12 }}>
        <Field label="First day" placeholder="Choose a day" picture={icons.calendarInactive} onPress={nothing} />
        <Field label="First day" value="4 January 2027" picture={icons.calendarInactive} onPress={nothing} />
        <Field label="Site" value="Head office" isRequired={false} />
      </View>
    </Sample>
    <Sample name="ChoiceField: its list opens below it">
      <ChoiceSample />
    </Sample>
    <Sample name="Choices">
      <Choices label="Gate" choices={gates} chosen="South gate" onSelect={nothing} />
    </Sample>
    <Sample name="PickedField: a sheet opens">
      <GateSample />
    </Sample>
    <Sample name="Picker">
      <PickerSample />
    </Sample>
  </>
);
