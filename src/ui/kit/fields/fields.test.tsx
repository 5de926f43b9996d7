/*
 * Checks the placing of a select box's list, the select box itself, the wheel picker and the form
 * field. The components are rendered and driven by presses, scrolls and typed text, and the tests
 * look at what is shown and what the callbacks receive.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';
import { CustomPicker } from './CustomPicker';
import { Dropdown } from './Dropdown';
import { InputRow } from './InputRow';
import { panelPlace } from './panelPlace';

// In the window of 800 the list must end by 782. From 610 it would end at 850, so it goes above:
// 610 - 2 - 200 = 408. From 100 it fits, at 100 + 40 + 2 = 142. In the window of 200 it fits
// neither way, and -182 is raised to 0.
test.each([
  [610, 800, 408],
  [100, 800, 142],
  [20, 200, 0],
])('a box 40 high at %i in a window of %i opens its list at %i', (top, windowHeight, expected) => {
  expect(panelPlace({ left: 16, top, width: 150, height: 40 }, windowHeight)).toEqual({
    left: 16,
    top: expected,
    width: 150,
    height: 200,
  });
});

test('a select box shows and reports what is chosen, and shuts without a choice', () => {
  const measure = jest.fn((report: (...box: number[]) => void) => report(16, 100, 150, 40));
  const years = [{ label: '2025-26' }, { label: '2026-27', id: 7 }];
  const onSelect = jest.fn();
  render(<Dropdown accessibilityLabel="Year" data={years} defaultValue={{ label: '2024-25' }} onSelect={onSelect} dropdownStyle={{ height: 90 }} />);
  // The view has an instance only after rendering, and the measurement must be in place before the
  // press that opens the list. The reported top of 100 and height of 40 lead to the 142 expected
  // below.
  Object.assign(screen.UNSAFE_getAllByType(View)[0].instance, { measureInWindow: measure });
  const box = () => screen.getByRole('combobox', { name: 'Year' });

  fireEvent.press(box());
  // The default, 2024-25, is not among the years, so no option is marked as selected.
  expect(screen.queryByRole('option', { selected: true })).toBeNull();
  expect(screen.getByTestId('choices')).toHaveStyle({ left: 16, top: 142, width: 150, height: 200 });
  fireEvent.press(screen.getByTestId('outside', { includeHiddenElements: true }));
  expect(screen.queryByRole('option')).toBeNull();
  screen.getByText('2024-25');

  fireEvent.press(box());
  fireEvent.press(screen.getByRole('option', { name: '2026-27' }));
  expect(onSelect).toHaveBeenCalledWith(years[1], 1);
  expect(screen.queryByRole('option')).toBeNull();
  screen.getByText('2026-27');
});

test('the wheel selects a row once, as soon as it is near the middle', () => {
  const onChange = jest.fn();
  render(<CustomPicker data={['a', 'b', 'c', 'd']} val={2} height={120} itemHeight={40} onChange={onChange} />);
  // Rows are 40 high and the wheel starts at row 2. An offset of 2.5 rows reports nothing yet, 2.6
  // reports row 3, which is "d", and 2.9 and 3.1 must not report it again.
  for (const rows of [2, 2.5, 2.6, 2.9, 3.1]) {
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y: rows * 40 } } });
    expect(onChange).toHaveBeenCalledTimes(rows < 2.6 ? 0 : 1);
  }
  expect(onChange).toHaveBeenCalledWith('d');
});

describe('a form field', () => {
  const report = jest.fn();
  // The cases share one mock, and a field reports as soon as it is rendered, so calls left from an
  // earlier case would spoil the exact list of calls.
  beforeEach(() => report.mockClear());

  // Plays the owner that keeps the text. A case may replace the label, pattern or message, but its
  // value only sets the first text.
  function Field({ value: first, ...props }: Partial<ComponentProps<typeof InputRow>>) {
    const [value, setValue] = useState(first);
    return (
      <InputRow
        label="Mobile"
        errorMessage="Ten digits"
        regex={/^\d{10}$/g}
        {...props}
        value={value}
        onChangeText={(text, isInvalid) => {
          report(text, isInvalid);
          setValue(text);
        }}
      />
    );
  }
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Mobile'), text);

  test('tells its owner whether the text is valid, from the start', () => {
    render(<Field />);
    expect(report.mock.calls).toEqual([['', true]]);
    screen.getByText('Ten digits');
    // Leading blanks are dropped before the check, while a trailing one stays and makes the text
    // invalid.
    type('  9876543210');
    expect(report).toHaveBeenLastCalledWith('9876543210', false);
    expect(screen.queryByText('Ten digits')).toBeNull();
    type('98765 ');
    expect(report).toHaveBeenLastCalledWith('98765 ', true);
    screen.getByText('Ten digits');
  });

  test('finds no fault while it is not checked', () => {
    render(<Field checkForErrors={false} />);
    type('98');
    expect(report.mock.calls.every(([, isInvalid]) => !isInvalid)).toBe(true);
    expect(screen.queryByText('Ten digits')).toBeNull();
  });

  // A country code or leading zero goes only when there are more than ten digits, so 9198765432
  // stays whole although it begins with 91. An eleventh digit without such a prefix is cut off,
  // and digits of other scripts become Latin ones.
  test.each([
    ['+91 98765 43210', '9876543210'],
    ['919876543210', '9876543210'],
    ['098765-43210', '9876543210'],
    ['9198765432', '9198765432'],
    ['98765432101', '9876543210'],
    ['९८७६५ ٤٣٢١٠', '9876543210'],
  ])('takes the number %s for %s', (typed, number) => {
    render(<Field formKey="mobileNumber" maxLength={10} />);
    type(typed);
    expect(report).toHaveBeenLastCalledWith(number, false);
  });

  test('counts a long text', () => {
    render(<Field multiline regex={undefined} value="Gate" />);
    screen.getByText('4/250');
    expect(screen.getByLabelText('Mobile').props.maxLength).toBe(250);
  });
});
