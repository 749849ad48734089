/*
 * Checks where a shopper is sent to rate the app and which choice is stored afterwards. Each row
 * makes the system's sheet and the store page work, fail or be missing, then runs rate.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import * as linking from '@/platform/linking';
import * as review from '@/platform/review';
import * as reviewInBrowsers from '@/platform/review.web';
import { getUserSelectedRateApp, setUserSelectedRateApp } from '@/core/storage/appStorage';
import { rate } from './rating';

jest.mock('expo-store-review', () => ({ isAvailableAsync: jest.fn(), requestReview: jest.fn() }));

const hasSheet = (answer: boolean) => jest.mocked(isAvailableAsync).mockResolvedValue(answer);
const refused = new Error('refused');
let openPage: jest.SpyInstance;
// By default everything works and the choice is "later". A "rated" left over from the row before
// would make rate return without asking.
beforeEach(async () => {
  hasSheet(true);
  jest.mocked(requestReview).mockReset().mockResolvedValue();
  openPage = jest.spyOn(linking, 'openURL').mockResolvedValue();
  await setUserSelectedRateApp('later');
});
afterEach(() => jest.restoreAllMocks());

// The pair counts the calls of the sheet and of the store page: [1, 1] means that the sheet was
// tried, failed, and the store was opened after it.
it.each([
  ['in the system’s sheet', () => {}, [1, 0], 'rated'],
  ['in the store, where there is no sheet', () => hasSheet(false), [0, 1], 'rated'],
  [
    'in the store, if the sheet fails',
    () => jest.mocked(requestReview).mockRejectedValue(refused),
    [1, 1],
    'rated',
  ],
  [
    'later, if the store doesn’t open either',
    () => hasSheet(false) && openPage.mockRejectedValue(refused),
    [0, 1],
    'later',
  ],
  [
    'nowhere in a browser',
    () => {
      // The browser's own functions take the place of the phone's for this row.
      jest.spyOn(review, 'isReviewAvailable').mockImplementation(reviewInBrowsers.isReviewAvailable);
      jest.spyOn(review, 'openStoreRating').mockImplementation(reviewInBrowsers.openStoreRating);
    },
    [0, 0],
    'later',
  ],
])('the app is rated %s', async (_, prepare, calls, choice) => {
  prepare();
  await rate();
  expect([jest.mocked(requestReview).mock.calls.length, openPage.mock.calls.length]).toEqual(calls);
  expect(await getUserSelectedRateApp()).toBe(choice);
});
