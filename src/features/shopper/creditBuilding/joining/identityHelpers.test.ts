/*
 * Pins down which warnings identityProblems gives for which input, and what cleanName removes.
 */
import { cleanName, identityProblems } from './identityHelpers';

const ava = { first_name: 'Ava', middle_name: '', last_name: 'Reed', dob: '04/17/1991' };
/**
 * One minute into 10 March 2026, local time: whoever was born on 03/10/2008 has just turned 18,
 * and whoever was born a day later is still too young.
 */
const today = new Date(2026, 2, 10, 0, 1);

// Each row overrides some of Ava's valid fields. The row with 02/30/1991 also empties the first
// name, to show that a bad date hides the other warnings.
test.each([
  [{}, []],
  [{ first_name: 'D’Ar-cy Jr.', middle_name: 'Lee' }, []],
  [{ dob: '03/10/2008' }, []],
  [{ dob: '03/11/2008' }, ['minimumAgeWarning']],
  [{ dob: '01/01/2030' }, ['minimumAgeWarning']],
  [{ dob: '02/30/1991', first_name: '' }, ['enterValidDateWarning']],
  [{ dob: '04-17-1991' }, ['enterValidDateWarning']],
  [{ first_name: '', last_name: '' }, ['emptyFirstNameWarning', 'emptyLastNameWarning']],
  [{ first_name: 'Zoé', last_name: 'R' }, ['invalidFirstNameWarning', 'invalidLastNameWarning']],
  [{ middle_name: 'x'.repeat(25) }, ['invalidMiddleNameWarning']],
])('%j is told %j', (typed, warnings) => {
  expect(Object.values(identityProblems({ ...ava, ...typed }, true, today))).toEqual(
    warnings.map((name) => `confirmIdentity.${name}`),
  );
});

test('a middle name that isn’t asked for isn’t checked', () => {
  expect(identityProblems({ ...ava, middle_name: '7' }, false, today)).toEqual({});
});

test('names lose their accents, and nothing else', () => {
  expect(['Chloé Muñoz', 'Søren', null].map(cleanName)).toEqual(['Chloe Munoz', 'Søren', '']);
});
