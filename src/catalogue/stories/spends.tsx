/*
 * Covers spend history, the card container, cards for ways to earn, and the spend details modal.
 * The history stories share three sample transactions, drawn one by one and then as a list. The
 * card container is the one story here that needs state, so an approved amount is put in place
 * around it before it is drawn. The modals are wrapped in Reopenable, whose close function they
 * call to be dismissed.
 */
import { CenterView } from '@/components/layout/CenterView';
import { GUTTER } from '@/components/page/frame';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ProgramToken } from '@/features/paying/virtualCards/model/cardConstants';
import { getPurchaseRequestsSuccess } from '@/features/paying/virtualCards/model/inStoreSlice';
import type { CardEntry, PurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { AffiliateMerchantPaymentModal } from '@/features/paying/amounts/amountEntry/AffiliateMerchantPaymentModal';
import { WaysToEarnCard } from '@/features/rewards/earn/waysToEarn/WaysToEarnCard';
import { VorplaSpendDetailsModal } from '@/features/rewards/spends/details/VorplaSpendDetailsModal';
import { VorplaSpendHistory } from '@/features/rewards/spends/list/VorplaSpendHistory';
import { VorplaSpendHistoryListView } from '@/features/rewards/spends/list/VorplaSpendHistoryListView';
import type { SpendTransaction } from '@/features/rewards/spends/model/types';

import { onPage } from '../centred';
import { log } from '../log';
import { Reopenable } from '../Reopenable';
import { sampleLogo } from '../samplePictures';
import type { Story, StoryGroup } from '../storyTypes';
import { withState } from '../withState';

/**
 * Only the description and the merchant vary, so the rows differ in how each kind of entry is
 * presented and not in amount or date. The amount of 10000 cents is 100.00.
 */
const transaction = (
  description: SpendTransaction['description'],
  merchant_name: string,
): SpendTransaction => ({
  created_at: '2020-09-07T06:31:44Z',
  amount_in_cents: 10000,
  currency_code: 'USD',
  description,
  merchant_name,
  is_pending_for_purchase_request: false,
});
/**
 * The keys double as story names, and their order here is the order of the stories and of the
 * list. Renaming a key renames its story but leaves the description inside the transaction as it
 * was.
 */
const history = {
  Created: transaction('Created', 'Northfold Outfitters'),
  Purchase: transaction('Purchase', 'Credit'),
  Refund: transaction('Refund', 'Lantern Row Books'),
};

export const spendStories: StoryGroup[] = [
  {
    title: 'VorplaSpend - History',
    decorator: onPage,
    stories: Object.entries(history).map(([name, item]) => ({
      name,
      // Each closure keeps its own item from the map, so one row is drawn per story.
      render: () => <VorplaSpendHistory item={item} />,
    })),
  },
  {
    title: 'VorplaSpend - HistoryList',
    stories: [
      {
        name: 'Created',
        // The total is a separate prop and is not summed from the entries, so editing the
        // transactions does not change it.
        render: () => <VorplaSpendHistoryListView totalSpendsInCents={213} spends={Object.values(history)} />,
      },
    ],
  },
];

/**
 * card_last_four has to agree with the end of the pan, here 1213. The tokens are left empty, and
 * the container story likewise passes an empty virtualCardToken.
 */
const sampleCard: CardEntry = {
  virtual_card: {
    issued_at: '01/02/2024',
    card_type: 'multi_use',
    vorpla_virtual_card_token: '',
    issuer_card_token: '',
    shopper_uuid: '',
    state: 'ACTIVE',
    state_reason: '',
    card_last_four: '1213',
    card_holder_data: { pan: '4000009876541213', expiration_date: '0330', cvv: '123' },
    issuer_details: { issuing_bank: 'sutton' },
    display_usage_type: 'in_store',
    can_provision: true,
  },
};

/** The sheet opens with the card for whoever has an amount to spend. */
const approvedAmount = (): PurchaseRequest => ({
  uuid: '0d9b7f52-3c1e-4a68-b5f4-7e2a6c8d9013',
  current_status_type: 'approved',
  lender: 'vorpla',
  is_on_demand: false,
  issuer_token: '',
  currency_code: 'USD',
  original_amount_in_cents: 8000,
  available_amount_in_cents: 8000,
  total_utilized_amount_in_cents: 0,
  number_of_payments: 4,
  expires_at: new Date(Date.now() + 72 * 3_600_000).toISOString(),
});

export const cardContainerStories: StoryGroup = {
  title: 'Web Browser Components',
  stories: [
    {
      name: 'Virtual Card Container',
      // The approved amount is made inside render so that its expiry is counted from now: 72 ×
      // 3,600,000 ms is 259,200,000 ms, or three days ahead. A fixed date would pass in time and
      // leave the story with an expired amount. The full 8000 cents are still available, over four
      // payments of 2000 if split evenly.
      render: () =>
        withState(
          [getPurchaseRequestsSuccess([approvedAmount()])],
          <Reopenable
            button="Open"
            dialog={(close) => (
              <AffiliateMerchantPaymentModal
                vorplaCards={[sampleCard]}
                programToken={ProgramToken.Visa}
                shouldShowCard
                virtualCardToken=""
                isVirtualCardLocked={false}
                isVirtualCardReported={false}
                isUserActionRequired={false}
                usageType="online"
                onClose={close}
                onContinueCheckout={log('Closing')}
                onAddCardToSeeVirtualCard={log('Add card to see Virtual Card')}
                onCopyCardNumber={log('Copy Card Number')}
                onCopySecurityCode={log('Copy Security Number')}
                onCopyValidThru={log('Copy Valid Through')}
                onPayButtonPressed={log('Pay button pressed')}
              />
            )}
          />,
        ),
    },
  ],
};

/**
 * The two stories differ in text and link, but the prop they are meant to compare is
 * openUrlInWebView.
 */
export const waysToEarnStories: StoryGroup = {
  title: 'WaysToEarn Card',
  // Written inline because the cards need gutters at the sides and a grey background behind them,
  // which the plain centring view is not given by default here.
  decorator: (story) => (
    <CenterView
      containerStyle={{ paddingHorizontal: GUTTER, backgroundColor: theme.colors.backgroundGrayTransparent }}
      fsClass="fs-mask"
    >
      {story()}
    </CenterView>
  ),
  stories: [
    {
      name: 'Open url in web view',
      render: () => (
        <WaysToEarnCard
          title="Play & Win Big in the Arcade"
          body="Earn Vorpla Spend while having fun with one of many games"
          source="adjoe"
          pill="Up to $30.00 per game"
          ctaLink="https://www.vorpla.example/arcade"
          userId="12345"
          openUrlInWebView
        />
      ),
    },
    {
      name: 'Open url in external browser',
      // The flag is passed as an explicit false, so the story does not depend on the component's
      // default.
      render: () => (
        <WaysToEarnCard
          title="Download Apps & Win!"
          body="Earn Vorpla Spend by downloading the most favorite apps!"
          source="adgem"
          pill="Up to $30.00 per download"
          ctaLink="https://www.vorpla.example/apps"
          userId="12345"
          openUrlInWebView={false}
        />
      ),
    },
  ],
};

/**
 * Rows for the details modal. The first three appear in both stories in this order, and the last
 * place goes to either the game or the list of stores.
 */
const day = { label: 'Date', value: 'Mar 22, 2025', key: 'date' };
const expiry = { label: 'Expires on', value: 'Apr 22, 2025', key: 'expires_on' };
const status = { label: 'Status', value: 'Available to Use', key: 'status' };
const game = { label: 'Game', value: 'Super Fun Game', key: 'game' };
const stores = {
  label: 'Valid at',
  value: 'Store A, Store B, Store C, Store D, Store E, Store F',
  key: 'valid_at',
};

/**
 * The type of the last row is taken from day, so any label, value and key will do. Merchants come
 * as a function so that their sample logos are requested when the dialog is drawn, not on import;
 * when it is omitted, the optional call passes undefined.
 */
const details = (
  name: string,
  title: string,
  last: typeof day,
  merchants?: () => { logo: string; name: string }[],
): Story => ({
  name: `Spend Details Modal - ${name}`,
  render: () => (
    <Reopenable
      button="Show Modal"
      dialog={(close) => (
        <VorplaSpendDetailsModal
          isVisible
          title={title}
          details={[day, expiry, status, last]}
          merchantNamesAndLogos={merchants?.()}
          logo={sampleLogo()}
          spendAmount="$3.00"
          footnote={<VorplaTextV2>Footnote</VorplaTextV2>}
          CTAText="Go Shopping"
          onModalClose={close}
          onCTAPress={close}
        />
      )}
    />
  ),
});

/**
 * The merchant story gives one named store and five copies of a test merchant, 1 + 5 = 6 entries,
 * as many as the six names in its 'Valid at' row. Array.from calls sampleLogo once per copy.
 */
export const spendDetailsStories: StoryGroup = {
  title: 'VorplaSpend - DetailsModal',
  stories: [
    details('All stores', 'Arcade', game),
    details('Merchant specific', 'Premium Benefit', stores, () => [
      { logo: '', name: 'Store A' },
      ...Array.from({ length: 5 }, () => ({ logo: sampleLogo(), name: 'Test Merchant' })),
    ]),
  ],
};
