import { onURL } from '@/platform/linking';
import { linking } from './linking';

jest.mock('@/platform/linking', () => ({ onURL: jest.fn(() => () => undefined) }));

test('a running app follows the links of e-mails by itself, and leaves marked ones to the partner', () => {
  const follow = jest.fn();
  linking.subscribe?.(follow);
  const arrive = jest.mocked(onURL).mock.calls[0][0];
  const confirmation = 'https://www.vorpla.example/account/verify-email/a1';
  [confirmation, 'https://www.vorpla.example/customer/orders/42'].forEach(arrive);
  expect(follow.mock.calls).toEqual([[confirmation]]);
});
