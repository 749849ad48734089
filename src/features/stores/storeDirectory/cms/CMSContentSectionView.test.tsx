/*
 * Tests the CMS section with content put straight into a test store. While a section is on screen
 * its requests are made to fail, so that what it asks for on focus can't replace the content under
 * test. The first test draws nothing and lets its requests through instead. Each test starts its
 * own store, and the line is mended before that store is stopped.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { getCMSContent, getCMSContentSuccess } from '../model/cms/cmsContentActions';
import { CMSContentSectionView } from './CMSContentSectionView';
import type { CmsBanner, CmsItem } from '../model/cms/cmsTypes';

let app: TestStore;
/**
 * Does nothing until show() replaces it, so that the clean-up can call it after a test that never
 * cut the line.
 */
let mend = () => {};
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(async () => {
  mend();
  await app.stop();
});

/**
 * These mocks outlive a single test, which is why show() clears their calls before it renders.
 */
const host = { onPress: jest.fn(), onRender: jest.fn(), navigateWithin: jest.fn(), checkFlow: jest.fn() };
/**
 * The name is also the destination and, as no label is given, the accessibility label, so one word
 * finds a banner and tells where its press led.
 */
const banner = (name: string, more?: Partial<CmsBanner>): CmsBanner => ({
  contentfulContentType: 'appBanner',
  name,
  destination: name,
  ...more,
});
const shown = () => screen.queryAllByTestId('bannerContentType').map(({ props }) => props.accessibilityLabel);

/** What is held stays on screen: the line is down. */
async function show(sectionContent: CmsItem[], { slug = 'top', country = 'US' } = {}) {
  jest.clearAllMocks();
  // Has to come before the render, because the section asks for its content as soon as it has
  // focus.
  mend = loseRequests(/sectionContainer/);
  app.store.dispatch(getCMSContentSuccess([{ contentfulId: '1', slug, sectionContent }], 'top'));
  renderWithWrappers(
    <CMSContentSectionView slug="top" maximumRows={2} profileCountryCode={country} {...host} />,
    app,
  );
  // Leaves time for the request made on focus to fail, inside act so that the updates it causes
  // are applied before the test looks.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
}

test('two slugs that are asked for at once both land', async () => {
  await app.signIn(phones.ava);
  // The second request goes out without waiting for the first. If one cancelled the other, only
  // one slug would be held and the wait below would not be met.
  app.store.dispatch(getCMSContent('shop-view', 'en-US'));
  app.store.dispatch(getCMSContent('shop-premium', 'fr-CA'));
  await waitForState(app, ({ cmsContent }) => Object.keys(cmsContent.cmsContentResponse).length === 2);
  expect(
    app.store.getState().cmsContent.cmsContentResponse['shop-premium']?.[0].sectionContent,
  ).toMatchObject([{ accessibilityLabel: expect.stringContaining('Magasinez') }]);
});

test('a carousel is one row, and only banners outside it count as a press on the section', async () => {
  const slides = [banner('Orders'), banner('Card', { type: 'Virtual Card' })];
  await show([{ contentfulContentType: 'carousel', slides }, banner('Account'), banner('Third')]);
  // With two rows allowed, the carousel takes one with both its slides and Account takes the
  // other, so Third is cut off.
  expect(shown()).toEqual(['Orders', 'Card', 'Account']);
  fireEvent.press(screen.getByLabelText('Card'));
  expect(host.checkFlow).toHaveBeenCalledWith('Card');
  expect(host.onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('Account'));
  expect(host.navigateWithin.mock.calls).toEqual([['Account']]);
  expect(host.onPress).toHaveBeenCalledTimes(1);
});

test('a banner without countries is for the US', async () => {
  await show([banner('Plain'), banner('Maple', { displayInCountry: ['CA'] })], { country: 'CA' });
  expect(shown()).toEqual(['Maple']);
});

test('an answer for another slug shows nothing, and is reported as drawn all the same', async () => {
  // The entry names "other" while the view asks for "top", so no section is found. The view then
  // returns null, but its effect on mount still runs.
  await show([banner('Plain')], { slug: 'other' });
  expect(shown()).toEqual([]);
  expect(host.onRender).toHaveBeenCalledTimes(1);
});
