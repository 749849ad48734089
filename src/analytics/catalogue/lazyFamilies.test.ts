/*
 * Checks lazyFamilies with mock builders that return a new object on each call, so `toBe` passes
 * only if the first one is kept.
 */
import { lazyFamilies } from './lazyFamilies';

test('a family is built when it is first read, once, and no other with it', () => {
  const builders = { Login: jest.fn(() => ({})), Shop: jest.fn(() => ({})) };
  const catalogue = lazyFamilies(builders);
  expect(builders.Login).not.toHaveBeenCalled();
  expect(catalogue.Login).toBe(catalogue.Login);
  expect(builders.Shop).not.toHaveBeenCalled();
});
