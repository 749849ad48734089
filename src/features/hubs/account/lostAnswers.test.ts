/*
 * Checks that the shopper is told a change was refused only when the service said so. Each change
 * is dispatched twice on one store: first with every request lost, when the alert must say the
 * result isn't known, then with writes answered by 400, when it must speak of a refusal. A host
 * set on AlertHelper collects the messages, and the newest is compared by a part of its text.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { shopperLeft } from '@/core/store/shopperLeft';
import { AlertHelper } from '@/core/utils/alertHelper';
import { deleteAddress } from '@/features/shopper/address/model/addressActions';
import { changeOrderPaymentMethod } from '@/features/paying/orders/model/orderActions';
import * as methods from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { closeAccount } from '@/features/shopper/profile/model/profileActions';
import { loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore } from '@/testing/testStore';

/**
 * No write gets through in either round, so the id needs no real counterpart.
 */
const ANY = 'of-no-matter';

/** What is changed, what is said once it was refused, and what while nobody can tell. */
const changes: [UnknownAction, refused: string, unsure: string][] = [
  [deleteAddress(ANY), 'We couldn’t remove this address. Please', 'if this address was removed. Check'],
  [closeAccount({ pin: '2580' }), 'Something went wrong', 'if your account was closed. Check'],
  [
    changeOrderPaymentMethod(ANY, { vault_account_token: ANY }),
    'We couldn’t change this order’s payment method. Please',
    'if this order’s payment method was changed. Check',
  ],
  [
    methods.setDefaultSchedPaymentAccountRequest(ANY),
    'We couldn’t update your payment method for scheduled payments. Please',
    'if your payment methods were changed. Check',
  ],
  [
    methods.removePaymentMethod(ANY),
    'We couldn’t remove this payment method. Please',
    'if your payment methods were changed. Check',
  ],
];

test.each(changes)('$type is called refused only if it was', async (change, refused, unsure) => {
  const app = await startTestStore();
  await app.signIn(phones.ava);
  const alerts: string[] = [];
  const removeHost = AlertHelper.setHost(({ message }) => alerts.push(message));
  // Before the first alert at(-1) is undefined and the check throws, which waitFor takes as a
  // reason to try again.
  const isTold = (text: string) => waitFor(() => expect(alerts.at(-1)).toContain(text));

  const mendLine = loseRequests(/./);
  app.store.dispatch(change);
  await isTold(`We’re not sure yet ${unsure}`);
  // The line is mended before the second fault is set; otherwise the 400 would have to compete
  // with lost requests.
  mendLine();
  // Matches writes only, so reads are still answered.
  const mendService = loseRequests(/^(POST|PUT|DELETE) /, 400);
  app.store.dispatch(change);
  await isTold(refused);
  mendService();
  removeHost();
  // What a change reloads would outlast the test.
  app.store.dispatch(shopperLeft());
  await app.stop();
});
