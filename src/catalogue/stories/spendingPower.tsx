/*
 * Shows spending power sheets and offer results, with most stories built as a dialog that can be
 * shown again after closing. The shared builder passes the dialog function to Reopenable, which
 * calls it with a close function. The waiting content is the exception: it is drawn directly,
 * since there is nothing to close.
 */
import type { ReactNode } from 'react';
import { LoadingContent } from '@/components/containers/LoadingFullScreen';
import { OfferFulfilledModal } from '@/features/rewards/earn/offers/OfferFulfilledModal';
import { OfferSuccessModal } from '@/features/rewards/earn/offers/OfferSuccessModal';
import { MerchantSpendingPowerModal } from '@/features/paying/spendingPower/sheets/MerchantSpendingPowerModal';
import { SpendingPowerModal } from '@/features/paying/spendingPower/sheets/SpendingPowerModal';
import { log } from '../log';
import { Reopenable } from '../Reopenable';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * The dialog has to connect close to its own dismiss prop, whose name varies: onClose in most,
 * onModalClose in the fulfilled offer.
 */
const sheet = (name: string, dialog: (close: () => void) => ReactNode): Story => ({
  name,
  render: () => <Reopenable button="Show again" dialog={dialog} />,
});

/**
 * Only the available amount varies against a fixed limit of 90000: 54000 leaves 60 percent of it,
 * and 0 covers the case where nothing is left.
 */
const atStore = (name: string, available: number) =>
  sheet(name, (close) => (
    <MerchantSpendingPowerModal
      store={{ name: 'Northfold Outfitters' }}
      merchantLimit={{
        merchant_spending_power: 90000,
        available_merchant_spending_power: available,
        decline_code: '',
      }}
      onClose={close}
    />
  ));

export const spendingPowerStories: StoryGroup = {
  title: 'Spending power',
  stories: [
    atStore('At a store', 54000),
    atStore('Nothing left at a store', 0),
    sheet('In all', (close) => <SpendingPowerModal limit={125000} onClose={close} />),
  ],
};

/**
 * isVisible is fixed to true because the wrapper decides whether the dialog is drawn. In the
 * claimed story the action button closes too, while the pending spends button just logs.
 */
export const offerResultStories: StoryGroup = {
  title: 'Offer results',
  stories: [
    sheet('Fulfilled', (close) => (
      <OfferFulfilledModal
        isVisible
        store="Northfold Outfitters"
        spendBackRate="5%"
        onModalClose={close}
        onViewPendingSpendsPressed={log('pending spends')}
      />
    )),
    sheet('Claimed', (close) => (
      <OfferSuccessModal
        isVisible
        header="Offer claimed"
        description="Pay with your linked card to earn it."
        buttonLabel="Got it"
        onClose={close}
        onActionButtonPress={close}
      />
    )),
    {
      name: 'Waiting',
      render: () => <LoadingContent title="Checking you in" subTitle="This takes a moment." />,
    },
  ],
};
