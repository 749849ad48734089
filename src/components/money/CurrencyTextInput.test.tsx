/*
 * Draws the money field in several languages and checks the cents it reports and where its dollar
 * sign stands. The field asks i18n for the language while it is drawn, so the spy has to be in
 * place before render.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { i18n } from '@/core/i18n/i18n';

import { CurrencyTextInput } from './CurrencyTextInput';

it.each([
  ['fr-CA', '12,5'],
  ['en-US', '$12.5'],
  ['es-US', '$12.5'],
])('while the app speaks %s, %s is twelve and a half', (locale, typed) => {
  jest.spyOn(i18n, 'currentLocale').mockReturnValue(locale);
  const onChange = jest.fn();
  render(<CurrencyTextInput label="Amount" onChange={onChange} />);
  fireEvent.changeText(screen.getByTestId('currency-input'), typed);
  // One call with one argument, in cents: the comma in "12,5" starts the fraction and doesn't
  // group.
  expect(onChange.mock.calls).toEqual([[1250]]);
  expect(screen.getByDisplayValue(typed)).toBeTruthy();
  // Behind the amount in French, and else a part of the text.
  expect(screen.queryAllByText('$')).toHaveLength(typed.includes('$') ? 0 : 1);
});

it('puts the sign behind a French amount on the amount’s line, below the label', () => {
  jest.spyOn(i18n, 'currentLocale').mockReturnValue('fr-CA');
  render(<CurrencyTextInput label="Montant" initialValue={6000} />);
  // Both are centred in the field.
  const below = ({ props }: ReactTestInstance) => {
    // Centred content moves by half the difference of its paddings, so equal differences put sign
    // and amount on one line.
    const { paddingTop = 0, paddingBottom = 0 } = StyleSheet.flatten(props.style);
    return paddingTop - paddingBottom;
  };
  expect(below(screen.getByText('$'))).toBe(below(screen.getByDisplayValue('60')));
});
