/*
 * Shows the switch that locks the card, followed by a fixed list of what the lock stops and what
 * goes on working. The store says whether there is a card, whether that is known yet and whether
 * loading it failed; from these the page chooses between loading, failure, an empty state and the
 * settings. The lock's state and its dialog come from `useCardLock`, and a retry requests the
 * card's details again.
 */
import { useEffect } from 'react';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Card } from '@/components/containers/Card';
import { OnboardingVirtualCard } from '@/components/illustrations/OnboardingVirtualCard';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { Section } from '@/components/page/Section';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SettingsOption } from '@/components/page/SettingsOption';
import { vorplaCardDetailsRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import {
  selectCards,
  selectHasCardFailed,
  selectIsCardKnown,
  selectLoadingCardData,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { useCardLock } from '../lock/useCardLock';

type SettingsContentItem = { title: TextKey; body?: TextKey; items?: TextKey[]; isBenefit?: boolean };

/**
 * The order here is the order on the page. `isBenefit` gives a section's items a check mark in
 * place of the block sign, and titles and items double as React keys, so they have to be unique.
 */
const content: SettingsContentItem[] = [
  {
    title: 'vcSettingsView.whileLocked.title',
    body: 'vcSettingsView.whileLocked.body',
    items: ['vcSettingsView.whileLocked.purchases', 'vcSettingsView.whileLocked.number'],
  },
  {
    title: 'vcSettingsView.stillWorks.title',
    items: ['vcSettingsView.stillWorks.payments', 'vcSettingsView.stillWorks.unlock'],
    isBenefit: true,
  },
];

/** The card's lock, and what it does. */
export function VCSettingsView() {
  const dispatch = useAppDispatch();
  // The dialog is taken out because it is rendered beside the page; the rest is spread onto the
  // option as its props.
  const { modal, ...lock } = useCardLock('VcSettings');
  // A card already in the store wins over the other states: while there is one, neither a reload
  // nor a failed request hides the settings.
  const hasCard = useAppSelector((state) => selectCards(state).length > 0);
  const isKnown = useAppSelector(selectIsCardKnown);
  const isLoading = useAppSelector(selectLoadingCardData);
  const hasCardFailed = useAppSelector(selectHasCardFailed);
  // A visitor without a card skips the loading state, so the page doesn't wait for card data on
  // their account.
  const isVisitor = !useIsStandardUser();
  useEffect(() => GAEventCatalog.InStore.VirtualCard.CardSettingsShown(), []);

  return (
    <>
      <Page
        isLoading={!hasCard && !isVisitor && (!isKnown || isLoading)}
        hasFailed={!hasCard && hasCardFailed}
        failedText={i18n.t('cardScreen.notLoaded')}
        onRetry={() => dispatch(vorplaCardDetailsRequest())}
        empty={
          !hasCard && (
            <EmptyState
              picture={<OnboardingVirtualCard width={180} />}
              title={i18n.t('vcSettingsView.noCard')}
            />
          )
        }
      >
        <Card shadow="none">
          <SettingsOption icon="lock-open" title={i18n.t('vcSettingsView.lockCardTitle')} {...lock} />
        </Card>
        {content.map(({ title, body, items, isBenefit }) => (
          <Section key={title} title={i18n.t(title)}>
            {body && (
              <VorplaTextV2 dynamicType="Body" color="info">
                {i18n.t(body)}
              </VorplaTextV2>
            )}
            {items?.map((item) => (
              <Row key={item} icon={isBenefit ? 'check' : 'block'} title={i18n.t(item)} />
            ))}
          </Section>
        ))}
      </Page>
      {modal}
    </>
  );
}
