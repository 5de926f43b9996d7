import { useState, type ComponentProps } from 'react';
import { Dropdown, InputRow, Picker } from '@/ui/kit';
import { PickedField } from '@/ui/kit/fields/PickedField';
import { Search } from '@/ui/kit/lists';
import { Filling, Sample } from '../Sample';

const years = Array.from({ length: 10 }, (_, index) => ({ label: `FY ${2026 - index}-${27 - index}` }));
const hours = Array.from({ length: 24 }, (_, hour) => `${String(hour).padStart(2, '0')}:00`);

const Field = ({ value: first = '', ...props }: Omit<ComponentProps<typeof InputRow>, 'onChangeText'>) => {
  const [value, setValue] = useState(first);
  return <InputRow {...props} value={value} onChangeText={setValue} />;
};

function SearchSample() {
  const [text, setText] = useState('');
  return <Search placeholder="Find a site" searchedText={text} handleOnSearch={setText} />;
}

const gates = ['North gate', 'South gate'].map((text) => ({ key: text, text }));

function GateSample() {
  const [gate, setGate] = useState('');
  return <PickedField label="Gate" value={gate} options={gates} chosen={gate} onChoose={setGate} />;
}

function PickerSample() {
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
      <Dropdown accessibilityLabel="Year" data={years} defaultValue={years[6]} onSelect={() => {}} />
    </Sample>
    <Sample name="Dropdown, nothing selected">
      <Dropdown accessibilityLabel="Year" data={years} onSelect={() => {}} />
    </Sample>
    <Sample name="Dropdown, disabled">
      <Dropdown accessibilityLabel="Year" data={years} defaultValue={years[0]} disabled onSelect={() => {}} />
    </Sample>
    <Sample name="Search">
      <SearchSample />
    </Sample>
    <Sample name="InputRow">
      <Field label="Mobile of a relative" formKey="mobileNumber" placeholder="Ten digits" regex={/^(\d{10})?$/} maxLength={10} />
    </Sample>
    <Sample name="InputRow, invalid">
      <Field label="E-mail" formKey="email" value="asha@" regex={/^\S+@\S+$/} errorMessage="An address has a name, @ and a domain" />
    </Sample>
    <Sample name="InputRow, not required and disabled">
      <Field label="Employee code" value="ZV-2041" required={false} disabled />
    </Sample>
    <Sample name="InputRow of several lines">
      <Field label="What happened" value="The gate was locked at six." multiline />
    </Sample>
    <Sample name="PickedField">
      <GateSample />
    </Sample>
    <Sample name="Picker">
      <PickerSample />
    </Sample>
  </>
);
