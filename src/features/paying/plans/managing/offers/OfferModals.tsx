import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LegalText } from '@/components/links/LegalText';
import { Alert } from '@/components/messages/Alert';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CenteredText } from '@/components/text/CenteredText';
import { useOnMount, useWhenTrue } from '@/components/hooks/useOnMount';
import { GradientFrame } from '../../common/GradientFrame';
import { PlanBadge } from '../../common/PlanLogo';
import { planLooks } from '../../model/planLooks';
import { useClaimRenewalOffer } from '../../common/membershipHooks';
import { planNames } from '../../model/planConstants';
import { perkFacts } from '../../model/planHelpers';
import { selectPlanState } from '../../model/planSelectors';
import { planDate, planTermsUrl, priceOf } from '../../model/planTexts';
import type { PlanKind } from '../../model/types';
import { useMembership } from '../useMembership';

type SheetProps = {
  plan: PlanKind;
  isVisible: boolean;
  onClose: () => void;
  heading?: string;
  text?: string;
  foot: ReactNode;
  children?: ReactNode;
};

function OneTimeOffer({ plan, isVisible, onClose, heading, text, foot, children }: SheetProps) {
  const label = i18n.t('subscriptionRenewOfferModal.oneTimeOffer');
  const legal = [
    i18n.t('subscriptionRenewOfferModal.legalText.part1'),
    { text: i18n.t('subscriptionRenewOfferModal.legalText.link'), url: planTermsUrl() },
    i18n.t('subscriptionRenewOfferModal.legalText.part2'),
  ];
  return (
    <Sheet isVisible={isVisible} title={label} isTitleHidden onClose={onClose} foot={foot}>
      <View style={styles.content}>
        <PlanBadge plan={plan} size={90} />
        <GradientFrame colors={planLooks[plan].ring} radius={20} contentStyle={styles.pill}>
          <VorplaTextV2 dynamicType="Footnote" fontWeight="bold">
            {label}
          </VorplaTextV2>
        </GradientFrame>
        {heading ? <CenteredText type="Title2">{heading}</CenteredText> : null}
        {text ? <CenteredText color="info">{text}</CenteredText> : null}
        {children}
        <LegalText parts={legal} style={styles.legal} />
      </View>
    </Sheet>
  );
}

type RenewProps = {
  plan: PlanKind;
  oneTimeOfferModalVisible: boolean;
  setOneTimeOfferModalVisible: (isVisible: boolean) => void;
  /** The member doesn't want the offer, and goes on leaving. */
  navigateToCancelFlow: () => void;
};

/** Claims the offer first, so that nobody is reactivated at the full price who pressed for the lower one. */
export function SubscriptionRenewOfferModal({
  plan,
  oneTimeOfferModalVisible,
  setOneTimeOfferModalVisible,
  navigateToCancelFlow,
}: RenewProps) {
  const { offer, subscription, userId, isCancelled, isReactivating, reactivate } = useMembership(plan);
  const claimStatus = useAppSelector(selectPlanState).subscriptionOfferRenewClaimStatus;
  const claim = useClaimRenewalOffer(userId);
  const [hasAskedToClaim, setHasAskedToClaim] = useState(false);
  const advice = useFailureAdvice();
  const facts = [planNames[plan], offer?.Offer.Name ?? ''] as const;
  useOnMount(() => GAEventCatalog.subscriptionOfferRenew.modalShown(...facts));
  // An offer that was claimed elsewhere mustn't bring the charges back unasked.
  useWhenTrue(hasAskedToClaim && !!offer?.Accepted && isCancelled, () => reactivate());

  const handlePrimaryButtonPress = () => {
    GAEventCatalog.subscriptionOfferRenew.claimAndReactivateBtnClicked(...facts);
    if (offer?.Accepted) return reactivate();
    setHasAskedToClaim(true);
    return claim();
  };
  const close = () => {
    GAEventCatalog.subscriptionOfferRenew.modalClosed(...facts);
    setOneTimeOfferModalVisible(false);
  };
  const terms = offer &&
    subscription?.Plan && {
      amount: i18n.formatCents(offer.RenewAmount),
      date: planDate(subscription.RenewalDate),
      price: priceOf(subscription.Plan),
    };
  return (
    <OneTimeOffer
      plan={plan}
      isVisible={oneTimeOfferModalVisible}
      onClose={close}
      heading={i18n.t('subscriptionRenewOfferModal.heading', { percentage: i18n.formatPercent(facts[1]) })}
      text={terms && i18n.t('subscriptionRenewOfferModal.text', terms)}
      foot={
        <>
          <PageButton
            title={i18n.t('subscriptionRenewOfferCard.button')}
            isLoading={isReactivating || claimStatus === 'inProgress'}
            onPress={handlePrimaryButtonPress}
          />
          <PageButton
            kind="quiet"
            title={i18n.t('subscriptionRenewOfferModal.decline')}
            onPress={navigateToCancelFlow}
          />
        </>
      }
    >
      {claimStatus === 'error' ? (
        <Alert
          color="error"
          title={`${i18n.t('subscriptionRenewOfferModal.notClaimed')} ${advice}`}
          containerStyle={styles.wide}
        />
      ) : null}
    </OneTimeOffer>
  );
}

type PerkProps = {
  isVisible: boolean;
  onClose: () => void;
  handleReactivation?: () => void;
  subscriptionType: string;
};

/** The perk is marked as taken only once the host's reactivation has succeeded. */
export function OfferPerkModal({ isVisible, onClose, handleReactivation, subscriptionType }: PerkProps) {
  const { perk, isReactivating, wasReactivated, acceptPerk } = useMembership('lumivo');
  const { updatingPerk } = useAppSelector(selectPlanState);
  const log = (event: 'modalShown' | 'claimAndReactivateBtnClicked') => {
    if (perk) GAEventCatalog.subscriptionPerk[event](subscriptionType, ...perkFacts(perk));
  };
  useOnMount(() => log('modalShown'));
  useWhenTrue(wasReactivated, () => {
    onClose();
    acceptPerk();
  });
  return (
    <OneTimeOffer
      plan="lumivo"
      isVisible={isVisible}
      onClose={onClose}
      heading={perk?.header}
      text={perk?.description}
      foot={
        <PageButton
          title={i18n.t('perk.claimPerkAndReactivateMembershipButton')}
          isLoading={updatingPerk || isReactivating}
          onPress={() => {
            log('claimAndReactivateBtnClicked');
            handleReactivation?.();
          }}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12 },
  pill: { paddingHorizontal: 12, paddingVertical: Spacing.FOUR },
  wide: { alignSelf: 'stretch' },
  legal: { textAlign: 'center' },
});
