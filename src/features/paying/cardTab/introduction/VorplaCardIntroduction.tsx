import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useIsAGuestUser, useIsSimpleSignupUser, useUnlockVcViewV2Enabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Card } from '@/components/containers/Card';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Row } from '@/components/page/Row';
import { theme } from '@/components/styles/theme';
import { Column } from '@/components/layout/Column';
import type { Underwriting } from '@/features/stores/storeDirectory/model/types';
import { useIsPlaidVerificationEligible } from '@/features/shopper/creditBuilding/model/plaidIdentityHooks';
import { CardArtwork } from '@/features/paying/virtualCards/card/CardArtwork';
import { selectIsIdentityVerified } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { NavigationService } from '@/navigation/routes/service';
import { userHasUnpaidRescheduleVCDecline } from '../model/cardDecisionRules';
import { useDisclosureConsentMode } from '../model/useDisclosureConsentMode';
import { ActionCard } from './ActionCard';
import { AddCardOrSignInToSeeVirtualCardV2, AddCardToSeeVirtualCard } from './addCardPrompts';
import { FailedPaymentView } from './FailedPaymentView';
import {
  isOrderLimitDecline,
  selectCanPayInFull,
  type UnderwritingState,
  underwritingStateOf,
} from '../model/introductionHelpers';
import { openOrders, VCDenial } from './VCDenial';

type Props = {
  underwriting: Underwriting | null | undefined;
  /** Left out while they aren't known, which isn't the same as having none. */
  paymentCards?: readonly unknown[];
  programToken?: string;
  numberOfFailedPayments?: number;
  userSentToCollections?: boolean;
  underwritingStatePaymentMethodFixCallback: () => void;
  onDeniedCallback?: () => void;
  failedPaymentOnPress?: () => void;
  clickPlaidIdentityBanner?: () => void;
  setShowSignInSignUpModal?: () => void;
};

const FROM = 'virtual_card_screen';

/** Stands where the card would be: why it isn't there, and the one step that would bring it. */
export function VorplaCardIntroduction(props: Props) {
  const { underwriting, paymentCards, programToken, numberOfFailedPayments = 0 } = props;
  const isVisitor = [useIsAGuestUser(), useIsSimpleSignupUser()].some(Boolean);
  const isUnlockViewOn = useUnlockVcViewV2Enabled();
  const canPayInFull = useAppSelector(selectCanPayInFull);
  const hasNoPaymentCard = paymentCards?.length === 0;
  const state = underwritingStateOf(underwriting, hasNoPaymentCard);
  const isOverOrderLimit = isOrderLimitDecline(underwriting) && !canPayInFull;
  const isInGoodStanding = numberOfFailedPayments === 0 && !props.userSentToCollections;
  const isUnlockView = isInGoodStanding && hasNoPaymentCard && isUnlockViewOn;

  useEffect(() => {
    if (state === 'add-payment-method') GAEventCatalog.InStore.VirtualCard.PaymentPageVisit();
  }, [state, underwriting, paymentCards]);
  useEffect(() => {
    if (isOverOrderLimit) GAEventCatalog.InStore.VirtualCard.DenialMessageCardSeen(FROM);
  }, [isOverOrderLimit]);

  const addCard = props.underwritingStatePaymentMethodFixCallback;
  const reasons = underwriting?.decisioning_status?.disqualified_reasons;
  let main = <StateCard state={state} onAddCard={addCard} onDenied={props.onDeniedCallback} />;
  if (isVisitor) {
    main = <AddCardOrSignInToSeeVirtualCardV2 onCTAPress={() => props.setShowSignInSignUpModal?.()} />;
  } else if (isUnlockView) main = <AddCardOrSignInToSeeVirtualCardV2 onCTAPress={addCard} />;
  else if (hasNoPaymentCard) main = <AddCardToSeeVirtualCard onPress={addCard} />;
  else if (isOverOrderLimit) {
    main = <OrderLimitCard isRescheduled={userHasUnpaidRescheduleVCDecline(underwriting)} />;
  } else if (reasons?.is_denied && reasons.decline_reason_code) {
    main = (
      <>
        <VCDenial denialCode={reasons.decline_reason_code} isCard />
        <IdentityBanner onPress={props.clickPlaidIdentityBanner} />
      </>
    );
  }

  return (
    <Column>
      {programToken && !isUnlockView && !isVisitor ? (
        <CardArtwork programToken={programToken} width="90%">
          <View style={styles.layer} />
          <View style={styles.middle}>
            <View style={styles.badge}>
              <MaterialIcon name="lock" size={30} color={theme.colors.whiteText} />
            </View>
          </View>
        </CardArtwork>
      ) : null}
      {numberOfFailedPayments > 0 && !props.userSentToCollections && (
        <FailedPaymentView
          numberOfFailedPayments={numberOfFailedPayments}
          onPress={props.failedPaymentOnPress ?? openOrders}
        />
      )}
      {isInGoodStanding && main}
    </Column>
  );
}

type StateCardProps = { state: UnderwritingState; onAddCard: () => void; onDenied?: () => void };

function StateCard({ state, onAddCard, onDenied = NavigationService.goBack }: StateCardProps) {
  if (state === 'checking') {
    return <ActionCard hideHeadingText description={i18n.t('vorplaCardDescriptionAnalyzing')} />;
  }
  const isDenied = state === 'denied';
  return (
    <ActionCard
      hideHeadingText={isDenied}
      description={i18n.t(isDenied ? 'vorplaCardDescriptionDenied' : 'vorplaCardDescriptionLabelPayment')}
      primaryActionTitle={i18n.t(isDenied ? 'vorplaCardButtonLabelDenied' : 'vorplaCardButtonLabelPayment')}
      primaryButtonOnPress={isDenied ? onDenied : onAddCard}
    />
  );
}

const orderLimitTexts = {
  rescheduled: {
    withAssist: 'rescheduledPaymentsApprovalAssist',
    alone: 'rescheduledPaymentsWithoutApprovalAssist',
    button: 'managePayments',
  },
  openOrders: {
    withAssist: 'maxOrderReached',
    alone: 'maxOrderReachedWithoutApprovalAssist',
    button: 'manageOrders',
  },
} as const;

function OrderLimitCard({ isRescheduled }: { isRescheduled: boolean }) {
  const navigation = useNavigation();
  const offersAssist = !useDisclosureConsentMode();
  const texts = isRescheduled ? orderLimitTexts.rescheduled : orderLimitTexts.openOrders;
  const events = GAEventCatalog.InStore.VirtualCard;
  return (
    <ActionCard
      description={i18n.t(offersAssist ? texts.withAssist : texts.alone)}
      primaryActionTitle={i18n.t(texts.button)}
      primaryButtonOnPress={() => {
        events.OnManageOrderClickFromDenialCard(FROM);
        openOrders();
      }}
      secondaryActionTitle={offersAssist ? i18n.t('enableApprovalAssist') : undefined}
      secondaryButtonOnPress={() => {
        events.OnEnableApprovalAssistClickFromDenialCard(FROM);
        navigation.navigate('VCPaymentPlans');
      }}
    />
  );
}

function IdentityBanner({ onPress }: { onPress?: () => void }) {
  const isEligible = useIsPlaidVerificationEligible();
  const wasVerified = useAppSelector(selectIsIdentityVerified);
  if (!isEligible || !onPress) return null;
  return (
    <Card shadow="none" color="error">
      <Row
        icon="error-outline"
        title={i18n.t(
          wasVerified ? 'plaidIdentity.identityVerificationAdditional' : 'plaidIdentity.identityVerification',
        )}
        subtitle={i18n.t('plaidIdentity.verifyUrIdentity')}
        onPress={onPress}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    borderRadius: 15,
    opacity: 0.8,
    backgroundColor: theme.colors.backgroundDarkPurple,
  },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  badge: { padding: 18, borderRadius: 33, backgroundColor: theme.colors.action },
});
