/*
 * Shows the page layout as a full screen with a review sheet, then as loading, empty, failed, and
 * as a list with a failure. WholePage holds the only state, whether the sheet is open: the page's
 * foot button sets it, and the sheet's onClose and foot buttons clear it. header, empty and
 * storeRow are shared between stories, so a change to one shows in several.
 */
import { useState } from 'react';

import { LinkButton } from '@/components/buttons/LinkButton';
import { Card } from '@/components/containers/Card';
import { EmptyOrders } from '@/components/illustrations/EmptyOrders';
import { MerchantInitialLetterLogo } from '@/components/logos/MerchantInitialLetterLogo';
import { AmountRow } from '@/components/page/AmountRow';
import { EmptyState } from '@/components/page/EmptyState';
import { LeadingFact } from '@/components/page/LeadingFact';
import { ListPage, Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Section } from '@/components/page/Section';
import { Sheet } from '@/components/page/Sheet';
import { i18n } from '@/core/i18n/i18n';

import { log } from '../log';
import type { StoryGroup } from '../storyTypes';

const header = { title: 'Your payments' };
const stores = ['The Corner Shop', 'Bluebird Baby', 'Northern Trail Outfitters and Sons'];

/**
 * Built once, on import, and reused by the 'Empty' page and the list story.
 */
const empty = (
  <EmptyState
    picture={<EmptyOrders width={180} />}
    title="No payments yet"
    text="What you buy shows up here."
    action={{ title: 'Find a store', onPress: log('Find a store') }}
  />
);

/**
 * The store name doubles as the React key, so the names in stores must be unique. The amount is
 * formatted on each call, at render time.
 */
const storeRow = (store: string) => (
  <Row
    key={store}
    left={<MerchantInitialLetterLogo logoSize={44} storeName={store} />}
    title={store}
    subtitle="Due on Friday"
    value={i18n.formatCents(2375)}
    onPress={log(store)}
  />
);

/**
 * The amounts are written by hand and must be changed together: three rows of 2375 cents make
 * 7125, and the credit of 500 leaves 6625, which is both the total row and the sum on the pay
 * button. The credit is passed as a positive number, with isNegative marking its sign.
 */
function WholePage() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Page header={header} foot={<PageButton title="Review and pay" onPress={() => setIsOpen(true)} />}>
        <LeadingFact label="Due this week" value={i18n.formatCents(7125)} note="3 payments" />
        <Section title="Coming up" right={<LinkButton title="See all" onPress={log('See all')} />}>
          {stores.map(storeRow)}
        </Section>
        <Card>
          <Section title="Settings">
            <Row icon="credit-card" title="Payment method" value="•••• 4242" onPress={log('Method')} />
            <Row icon="notifications-none" title="Reminders" subtitle="Two days before" />
          </Section>
        </Card>
      </Page>
      <Sheet
        isVisible={isOpen}
        title="Review"
        onClose={close}
        foot={
          <>
            <PageButton title={`Pay ${i18n.formatCents(6625)}`} onPress={close} />
            <PageButton kind="quiet" title="Not now" onPress={close} />
          </>
        }
      >
        <Card>
          <AmountRow label="3 payments" cents={7125} />
          <AmountRow label="Credit" cents={500} isNegative color="info" />
          <AmountRow label="Total" cents={6625} isTotal />
        </Card>
      </Sheet>
    </>
  );
}

export const pageStories: StoryGroup = {
  title: 'Page',
  stories: [
    { name: 'With a sheet', render: () => <WholePage /> },
    { name: 'Loading', render: () => <Page header={header} isLoading /> },
    { name: 'Empty', render: () => <Page header={header} empty={empty} /> },
    { name: 'Failed', render: () => <Page header={header} hasFailed onRetry={log('Retry')} /> },
    {
      name: 'List whose next page failed',
      // data is filled and hasFailed is set, so the loaded rows and the failure are given
      // together, unlike the 'Failed' page, which has no rows.
      render: () => (
        <ListPage
          header={header}
          data={stores}
          keyExtractor={(store) => store}
          renderItem={({ item }) => storeRow(item)}
          empty={empty}
          hasFailed
          onRetry={log('Retry')}
        />
      ),
    },
  ],
};
