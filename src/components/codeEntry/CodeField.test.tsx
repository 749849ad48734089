/*
 * Checks the code reader on plain strings, then the field through a small form that stores the
 * code as a caller would. The cells are hidden from accessibility, so queries for them have to
 * include hidden elements.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { readCodeEdit } from './codeEntry';
import { CodeField } from './CodeField';

const rules = { length: 6, keyboardType: 'number-pad' };

// In the fifth row eight digits are too many for six. The edit shares "12" with the previous code,
// and the rest, "987654", is a whole code and replaces it. In the sixth row the rest is only "7",
// so the first six digits stay.
it.each([
  ['', '123456', '123456'],
  ['', '123-456', '123456'],
  ['', ' 123 456 ', '123456'],
  ['', 'Your code is 123456.', '123456'],
  ['12', '12987654', '987654'],
  ['123456', '1234567', '123456'],
  ['12345', '1234', '1234'],
  ['', 'abc', ''],
])('makes of "%s" and then "%s" the code %s', (previous, edited, code) => {
  expect(readCodeEdit(previous, edited, rules)).toBe(code);
});

it('keeps letters where the keyboard has them', () => {
  // This keyboard drops only spaces and hyphens, and the case is kept.
  expect(readCodeEdit('', 'AB-12 cd', { length: 6, keyboardType: 'default' })).toBe('AB12cd');
});

function Form({ onFulfill }: { onFulfill: (code: string) => void }) {
  const [code, setCode] = useState('');
  return (
    <CodeField
      testID="otpInput"
      codeLength={6}
      value={code}
      onChangeText={setCode}
      onFulfill={(full) => onFulfill(full)}
    />
  );
}

it('hands over the code once, when it is complete', () => {
  const onFulfill = jest.fn();
  render(<Form onFulfill={onFulfill} />);
  const input = screen.getByTestId('otpInput');

  fireEvent.changeText(input, '12345');
  expect(onFulfill).not.toHaveBeenCalled();
  fireEvent.changeText(input, '123456');
  // The seventh digit is cut off, which leaves the code equal to the value, so no callback runs
  // again.
  fireEvent.changeText(input, '1234567');

  expect(onFulfill.mock.calls).toEqual([['123456']]);
  // The test id carries the character shown, not the place of the cell.
  expect(screen.getByTestId('code-6', { includeHiddenElements: true })).toHaveTextContent('6');
});

it('shows bullets in place of a secret code', () => {
  render(<CodeField codeLength={4} value="12" secureTextEntry />);
  expect(screen.getAllByText('•', { includeHiddenElements: true })).toHaveLength(2);
  expect(screen.queryByText('1', { includeHiddenElements: true })).toBeNull();
});

it('keeps the cells out of recordings together with the input', () => {
  render(<CodeField codeLength={4} value="12" fsClass="fs-mask" />);
  expect(screen.root).toHaveProp('fsClass', 'fs-mask');
});
