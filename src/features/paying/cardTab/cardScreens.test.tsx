import type { ComponentType } from 'react';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { selectGetsSingleUseCard } from '@/core/flags/featureFlags';
import { shopperLeft } from '@/core/store/shopperLeft';
import { ProgramToken } from '@/features/paying/virtualCards/model/cardConstants';
import { vorplaCardDetailsRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import { selectIsPayInOne } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { setCardPreferences } from '@/features/paying/virtualCards/model/virtualCardApi';
import { AppToAppView } from '@/features/paying/amounts/openStoreApp/AppToAppView';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { loadInitialDataRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import {
  getOnDemandRemoteConfigRequest,
  getRemoteConfigV2Request,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { stores } from '../../../../server/data/stores';
import { AddStoreCodeView } from './enrolment/AddStoreCodeView';
import { OnboardConfirmView } from './enrolment/OnboardConfirmView';
import { CardRoot } from './tab/CardRoot';

let app: TestStore;
async function start(phone: string, options: Parameters<typeof startTestStore>[0] = {}) {
  app = await startTestStore(options);
  await app.signIn(phone);
}
afterEach(() => {
  // What a change reloads would outlast the test.
  app.store.dispatch(shopperLeft());
  return app.stop();
});

/** The kind of card hangs on these. In the app they are asked for at the start. */
function askAboutCard() {
  const featureFlags = [{ type: 'general', name: 'mobile_5697_asf' } as const];
  app.store.dispatch(loadInitialDataRequest());
  app.store.dispatch(getRemoteConfigV2Request({ featureFlags }));
  app.store.dispatch(getOnDemandRemoteConfigRequest(1));
}

test('an ended card leads to a new one, and to a word if none comes', async () => {
  await start(phones.ben, { isMean: true, cohorts: { on_demand_vc: false } });
  askAboutCard();
  // The service names the card in its decision, but not in its list.
  renderWithWrappers(<CardRoot />, app);
  fireEvent.press(await screen.findByText('Activate my card'));
  expect(await screen.findByText(/^We couldn’t activate your card\./)).toBeVisible();
});

test('the tab asks anew what is left to spend', async () => {
  await start(phones.ben);
  askAboutCard();
  renderWithWrappers(<CardRoot />, app);
  expect(await screen.findByText('Spending power', {}, { timeout: 10_000 })).toBeVisible();
});

test('the tab stays as it is while the card’s facts are asked for again', async () => {
  await start(phones.ben);
  askAboutCard();
  renderWithWrappers(<CardRoot />, app);
  const drawn = await screen.findByText('Spending power', {}, { timeout: 10_000 });
  act(() => void app.store.dispatch(getOnDemandRemoteConfigRequest(1)));
  expect(drawn).toBeVisible();
});

test('a member’s lasting card that didn’t load can be asked for again', async () => {
  await start(phones.ava, { cohorts: { on_demand_vc: true, vorpla_lumivo_member: true } });
  const mend = loseRequests(/cards\?cardType=multi_use/, 500);
  askAboutCard();
  renderWithWrappers(<CardRoot />, app);
  expect(await screen.findByText(/^We couldn’t load your card\./, {}, { timeout: 10_000 })).toBeVisible();
  mend();
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText(/^Payment plan/, {}, { timeout: 10_000 })).toBeVisible();
  expect(screen.queryByText(/^We couldn’t load/)).toBeNull();
});

test('a card that couldn’t be issued can be asked for again', async () => {
  await start(phones.ava);
  const mend = loseRequests(/virtualcard\/onboard/, 500);
  renderWithWrappers(<OnboardConfirmView />, app, { params: { confirmedImageUrl: '', cpm_tag: '' } });
  expect(await screen.findByText(/^We couldn’t set up your card\./)).toBeVisible();
  mend();
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('Congratulations')).toBeVisible();
});

test('a wrong store code is named in words', async () => {
  await start(phones.ava);
  renderWithWrappers(<AddStoreCodeView />, app);
  fireEvent.changeText(screen.getByLabelText(/code/i), 'WRONG1');
  fireEvent.press(screen.getByText('Continue'));
  expect(await screen.findByText(/^We don’t recognize this store code/)).toBeVisible();
});

test.each<[string, ComponentType, Record<string, boolean>, RegExp]>([
  ['a member’s list of cards', CardRoot, { on_demand_vc: true, vorpla_lumivo_member: true }, /Pay in full$/],
  ['the way to a store’s app', AppToAppView, { on_demand_vc: false }, /^Add card on Amazon$/],
])(
  '%s knows of a card that pays in full, though nothing else has asked',
  async (_what, View, cohorts, text) => {
    await start(phones.ava, { cohorts });
    await setCardPreferences(ProgramToken.Visa, [{ priority: 1, product_type: 'vorpla-payinfull' }]);
    askAboutCard();
    app.store.dispatch(getProfile());
    app.store.dispatch(vorplaCardDetailsRequest());
    renderWithWrappers(<View />, app, { params: { store: stores.find(({ name }) => name === 'Amazon') } });
    expect(await screen.findByText(text, {}, { timeout: 10_000 })).toBeVisible();
    await waitFor(() => expect(screen.queryByText('Make a new request')).not.toBeOnTheScreen());
  },
);

test('a member with a service fee can ask for an amount for a store’s app, whatever the lasting card paid', async () => {
  const cohorts = { on_demand_vc: false, vorpla_lumivo_fee_member: true };
  await start(phones.ava, { cohorts, flags: { mobile_5697_asf: true } });
  await setCardPreferences(ProgramToken.Visa, [{ priority: 1, product_type: 'vorpla-payinfull' }]);
  askAboutCard();
  app.store.dispatch(getProfile());
  renderWithWrappers(<AppToAppView />, app, {
    params: { store: stores.find(({ name }) => name === 'Amazon') },
  });
  await act(() => waitForState(app, (state) => selectIsPayInOne(state) && selectGetsSingleUseCard(state)));
  expect(screen.getByText('Request an amount')).toBeVisible();
});
