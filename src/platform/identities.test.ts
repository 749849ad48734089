import { forgetShopper } from './identities';
import { type PartnerCall, setUpStandIns } from './standIn';
import { messaging } from './support';

test('every partner forgets the shopper, whichever of them fails', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(messaging, 'logout').mockImplementation(() => {
    throw new Error('no chat');
  });
  setUpStandIns({ isDemo: true, localBackEnd: '' });

  forgetShopper();

  const { partnerCalls } = globalThis as unknown as { partnerCalls: PartnerCall[] };
  const forgetful = partnerCalls.map(({ partner, call }) => `${partner}.${call}`);
  expect(forgetful).toEqual(
    expect.arrayContaining([
      'analytics.setUserId',
      'crashReporting.setCrashUser',
      'attribution.setCustomerUserId',
      'engagement.changeUser',
      'sessionReplay.restartReplay',
      'crashReporting.captureException',
    ]),
  );
  expect(messaging.logout).toHaveBeenCalled();
});
