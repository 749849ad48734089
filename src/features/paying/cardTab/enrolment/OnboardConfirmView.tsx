import { useEffect, useEffectEvent } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { CenteredText } from '@/components/text/CenteredText';
import {
  onboardCardRequest,
  retrieveUserCPMRequest,
} from '@/features/paying/virtualCards/model/inStoreActions';
import {
  selectHasOnboardingFailed,
  selectIsOnBoarding,
  selectUserMaxLimit,
  selectUserUsableMaxLimit,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { navigateToAddCard } from '@/features/shopper/paymentMethods/model/addPaymentMethodRoutes';
import { selectUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { NavigationService } from '@/navigation/routes/service';
import { isUnderwritingBoarded } from '../model/cardDecisionRules';
import { useCardTokens } from '../model/useCardTokens';
import { VorplaCardIntroduction } from '../introduction/VorplaCardIntroduction';
import { selectKnownPaymentCards } from '../model/useCardFacts';
import { ProgramPicture } from './ProgramPicture';

/** Asks for the card, and then tells the shopper their limit, or what stands in the way. */
export function OnboardConfirmView() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { confirmedImageUrl, cpm_tag } = useRouteParams<'OnboardConfirm'>();
  const { programToken } = useCardTokens();
  const underwriting = useAppSelector(selectUnderwriting);
  const maxCreditLimit = useAppSelector(selectUserMaxLimit);
  const remainingCreditLimit = useAppSelector(selectUserUsableMaxLimit);
  const isOnBoarding = useAppSelector(selectIsOnBoarding);
  const hasFailed = useAppSelector(selectHasOnboardingFailed);
  const paymentCards = useAppSelector(selectKnownPaymentCards);
  const events = GAEventCatalog.InStore;

  const onboard = () => dispatch(onboardCardRequest('', programToken, true, undefined, true));
  const onOpened = useEffectEvent(onboard);
  useEffect(() => {
    onOpened();
  }, []);

  const isEligible = !!underwriting?.decisioning_status?.is_eligible;
  if (maxCreditLimit && remainingCreditLimit && isEligible && isUnderwritingBoarded(underwriting)) {
    const finish = () => {
      events.CPM.UserAddedCPM(cpm_tag);
      dispatch(retrieveUserCPMRequest());
      navigation.reset({ index: 0, routes: [{ name: 'Menu' }] });
      NavigationService.navigate({ routeName: 'CardRoot', params: { cpm_tag: '' } });
    };
    return (
      <Page foot={<PageButton title={i18n.t('continue')} onPress={finish} />}>
        <ProgramPicture uri={confirmedImageUrl} />
        <CenteredText type="Title3">Congratulations</CenteredText>
        <CenteredText color="info">{`You've been approved to spend $${maxCreditLimit} with Vorpla.`}</CenteredText>
      </Page>
    );
  }

  const onSuccess = () => {
    NavigationService.goBack();
    onboard();
    events.VirtualCard.PaymentMethodAdded();
  };
  return (
    <Page
      isLoading={isOnBoarding}
      hasFailed={hasFailed}
      failedText={i18n.t('cardScreen.notIssued')}
      onRetry={onboard}
    >
      <VorplaCardIntroduction
        underwriting={underwriting}
        programToken={programToken}
        paymentCards={paymentCards}
        underwritingStatePaymentMethodFixCallback={() => navigateToAddCard({ onSuccess })}
        onDeniedCallback={() => {
          navigation.goBack();
          events.VirtualCard.Denied();
        }}
      />
    </Page>
  );
}
