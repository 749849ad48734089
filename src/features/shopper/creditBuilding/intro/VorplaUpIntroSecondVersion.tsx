/*
 * The intro page on which a shopper both works through the steps and joins. The record from
 * useIntro and the SSN flag in the store give the steps their statuses; once the identity step is
 * done, the foot with the terms and the join button appears. Joining goes through the store, and
 * its success replaces the page with the welcome. Whoever isn't a standard user sees the same
 * steps, but each press leads to signing in.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { CreditScore } from '@/components/illustrations/CreditScore';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { VorplaLogo } from '@/components/logos/VorplaLogo';
import { FormStatus } from '@/components/messages/FormStatus';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Section } from '@/components/page/Section';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { useStackNavigation } from '@/navigation/routes/hooks';
import { BureauLogos } from '../common/BureauLogos';
import { JoinTerms } from '../common/JoinTerms';
import { useWaysOut } from '../common/StepPage';
import { useCheckVorplaUp } from '../model/membershipRules';
import { getVorplaUpStatusRequest } from '../model/vorplaUpActions';
import { STATUS_DONE } from '../vorplaUpConstants';
import { joinVorplaUpRequest } from '../model/vorplaUpSlice';
import { JoinSteps } from './JoinSteps';
import { secondVersionStepsOf } from './stepHelpers';
import { useIntro } from './useIntro';

/** The steps on one page with the terms and the button that joins. */
export function VorplaUpIntroSecondVersion() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { close } = useWaysOut();
  const { record, isStandardUser, page, toOrders, linkMethod } = useIntro();
  const isMember = useCheckVorplaUp(record);
  const isSsnVerified = useAppSelector((state) => state.vorplaUpSlice.isSsnVerified);
  // Tells a join made on this visit from one made earlier. It lives here and not in JoinFoot
  // because the member's view below needs it too.
  const [hasAsked, setHasAsked] = useState(false);
  const { open: signIn, sheet: signInSheet } = useSignInSheet({ from: LoginWithBottomSheetFrom.VORPLA_UP });
  // The SSN flag comes from its own place in the store and not from the record, so the identity
  // step can turn to done as soon as the number is verified.
  const steps = secondVersionStepsOf(record, isSsnVerified);
  const events = GAEventCatalog.VorplaUpV2;
  useEffect(() => GAEventCatalog.VorplaUpV2.VorplaUpIntroSeen(), []);

  const onPress = {
    order() {
      events.PayOffOneOrderPressed();
      toOrders();
    },
    method() {
      events.LinkCheckingPressed();
      linkMethod(() => {
        // The record still dates from before the method was linked. Fetching it again is what
        // moves the step on.
        dispatch(getVorplaUpStatusRequest());
        navigation.navigate('VorplaUpIntro');
        events.LinkCheckingCompleted();
      });
    },
    identity() {
      events.VerifySSNPressed();
      navigation.navigate('VerifySSN', {
        isVorplaUp: true,
        isRequired: true,
        // Only logs the event; the step itself follows isSsnVerified in the store.
        onSuccess: () => events.VerifySSNCompleted(),
      });
    },
  };

  // Shared by the page and by the views that replace it.
  const picture = <CreditScore width={170} style={styles.picture} />;
  const toReport = {
    title: i18n.t('vorplaUpIntroV2.seeReport'),
    onPress: () => navigation.navigate('VorplaUpMembershipPage'),
  };
  // Only an explicit false refuses. While the record is missing or says nothing about it, the
  // steps show.
  const isRefused = isStandardUser && record?.vorpla_up_status?.available === false;
  // Whoever has just joined here is on the way to the welcome.
  const instead = isMember
    ? !hasAsked && (
        <EmptyState picture={picture} title={i18n.t('vorplaUpIntroV2.isMember')} action={toReport} />
      )
    : isRefused && <EmptyState picture={picture} title={i18n.t('confirmIdentity.userNotAllowed')} />;

  // No terms and no button before the last step is done. For example, a paid order and a set
  // method with an unverified SSN leave identity active and the foot empty.
  let foot =
    steps.identity === STATUS_DONE ? <JoinFoot hasAsked={hasAsked} onAsk={() => setHasAsked(true)} /> : null;
  // Comes last so that signing in wins over the join foot, whatever the steps say.
  if (!isStandardUser) foot = <PageButton title={i18n.t('vorplaUpIntroV2.signIn')} onPress={signIn} />;

  return (
    <>
      <Page
        header={{ centerElement: <VorplaLogo isVorplaUp />, actionRight: close }}
        empty={instead}
        foot={foot}
        {...page}
      >
        {picture}
        <VorplaTextV2 dynamicType="Title1" accessibilityRole="header" style={styles.centred}>
          {i18n.t('stepsToJoin.introViewTitle')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.centred}>
          {i18n.t('vorplaUpIntroV2.description')}
        </VorplaTextV2>
        <BureauLogos />
        <Section title={i18n.t('vorplaUpIntroV2.steps')}>
          <JoinSteps
            steps={steps}
            identityText="vorplaUpIntroV2.verifySSN"
            onPress={isStandardUser ? onPress : { order: signIn, method: signIn, identity: signIn }}
          />
        </Section>
      </Page>
      {signInSheet}
    </>
  );
}

/**
 * The terms, the outcome of joining and the button. The tick is local and starts empty on each
 * mount, while the request's progress is read from the store.
 */
function JoinFoot({ hasAsked, onAsk }: { hasAsked: boolean; onAsk: () => void }) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const advice = useFailureAdvice();
  const [hasAgreed, setHasAgreed] = useState(false);
  // Set by a press without the tick and never taken back: ticking hides the message, and unticking
  // shows it again.
  const [isReminded, setIsReminded] = useState(false);
  // An earlier visit's outcome is still in the state.
  const outcome = useAppSelector((state) => hasAsked && state.vorplaUpSlice.joinVorplaUpStatus);
  const failure = useAppSelector((state) => state.vorplaUpSlice.joinVorplaUpFailure);
  // An unmet condition means that this shopper can't join, so the general advice on failures would
  // not help and is left out.
  const reason =
    failure?.status === http.StatusUnmetCondition
      ? i18n.t('confirmIdentity.userNotAllowed')
      : `${i18n.t('vorplaUpIntroV2.notJoined')} ${advice}`;

  useEffect(() => {
    // Resets the history instead of pushing a page, so that going back from the welcome doesn't
    // return to the join button.
    if (outcome === 'done') navigation.reset({ routes: [{ name: 'WelcomeToVorplaUp' }] });
  }, [navigation, outcome]);

  const join = () => {
    // Without the tick nothing is sent or logged; the press only brings up the reminder.
    if (!hasAgreed) return setIsReminded(true);
    GAEventCatalog.VorplaUpV2.StartBuildingCreditPressed();
    dispatch(joinVorplaUpRequest());
    // From here on the outcome in the store counts as this visit's, which lets the spinner, an
    // error or the move to the welcome show.
    onAsk();
  };
  return (
    <>
      <CheckBoxWithInput
        value={hasAgreed}
        onChange={setHasAgreed}
        contentElement={<JoinTerms />}
        errorMessage={isReminded && !hasAgreed ? i18n.t('vorplaUpIntroV2.agreeFirst') : undefined}
      />
      <FormStatus text={outcome === 'error' ? reason : ''} />
      <PageButton title={i18n.t('joinButtontext')} isLoading={outcome === 'inProgress'} onPress={join} />
    </>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center' }, centred: { textAlign: 'center' } });
