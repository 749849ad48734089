/*
 * Loads the payment history and the membership status when a standard user opens the page, then
 * picks one of several pictures from what the store holds. A failed load and a shopper who hasn't
 * joined each replace the page's content through `empty`; otherwise the content is the share of
 * months paid on time with the grid, or a note that nothing was reported yet. The months are
 * flattened into marks by `marksOf`, and both the share and the choice of picture rest on those
 * marks. The next steps and the marketing cards follow in either case.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { phaseOf } from '@/core/store/requestStatus';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { CatWithSkein } from '@/components/illustrations/CatWithSkein';
import { CreditScore } from '@/components/illustrations/CreditScore';
import { VorplaLogo } from '@/components/logos/VorplaLogo';
import { EmptyState } from '@/components/page/EmptyState';
import { LeadingFact } from '@/components/page/LeadingFact';
import { Page } from '@/components/page/Page';
import { Section } from '@/components/page/Section';
import { BureauLogos } from '../common/BureauLogos';
import { useWaysOut } from '../common/StepPage';
import { useCheckVorplaUp } from '../model/membershipRules';
import { getVorplaUpStatusRequest } from '../model/vorplaUpActions';
import { selectVorplaUp } from '../model/vorplaUpSelectors';
import { vorplaUpMembershipDetailRequest } from '../model/vorplaUpSlice';
import { NextSteps } from '../welcome/NextSteps';
import { HistoryGrid } from './HistoryGrid';
import { marksOf } from './historyHelpers';
import { ResourceCards } from './ResourceCards';

/** What the credit bureaus have been told, month by month. */
export function VorplaUpMembershipView() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { back, goBack } = useWaysOut();
  const advice = useFailureAdvice();
  const isStandardUser = useIsStandardUser();
  const record = useAppSelector(selectVorplaUp);
  const isMember = useCheckVorplaUp(record);
  const history = useAppSelector((state) => state.vorplaUpSlice.vorplaUpMembershipDetail);
  const status = useAppSelector((state) => state.vorplaUpSlice.vorplaUpMembershipLoadingStatus);
  const phase = phaseOf(status, history);

  // The empty dependency list ties the event to mounting, so new data doesn't send it again. It is
  // sent for outsiders too.
  useEffect(() => GAEventCatalog.VorplaUpV2.VorplaUpMembershipSeen(), []);
  useEffect(() => {
    // For anybody else this view starts no request, which is why `isLoading` below asks for a
    // standard user as well: they get the invitation and not a wait.
    if (!isStandardUser) return;
    dispatch(vorplaUpMembershipDetailRequest());
    dispatch(getVorplaUpStatusRequest());
  }, [dispatch, isStandardUser]);

  // Before the first answer `history` is empty, and the empty list lets the counting below run all
  // the same.
  const years = history?.payment_history ?? [];
  // Each year gives twelve slots, and `filter(Boolean)` drops the months without a mark. Two years
  // with three paid months and one missed give 24 slots, 4 reported and 3 paid, so the share is 3
  // of 4.
  const reported = years.flatMap(marksOf).filter(Boolean);
  const paid = reported.filter((mark) => mark === 'paid');
  // A link may bring somebody here who hasn't joined.
  const isOutsider = !isStandardUser || (!!record && !isMember && reported.length === 0);

  // Is `false` unless the load failed, so that `failure || invitation` falls through to the
  // invitation. When both apply, the failure is shown.
  const failure = phase === 'failed' && (
    <EmptyState
      picture={<CatWithSkein width={240} />}
      title={i18n.t('vorplaUpMembershipView.errorMessage')}
      text={advice}
      action={{ title: i18n.t('vorplaUpMembershipView.errorButton'), onPress: goBack }}
    />
  );
  // A standard user counts as an outsider only once the status record is there: until then
  // `!!record` is false and no member is wrongly invited. Somebody whose membership has ended but
  // who has reported months keeps seeing them.
  const invitation = isOutsider && (
    <EmptyState
      picture={<CreditScore width={180} />}
      title={i18n.t('stepsToJoin.introViewTitle')}
      text={i18n.t('vorplaUpMembershipView.notJoined')}
      action={{
        title: i18n.t('vorplaUpMembershipView.howToJoin'),
        onPress: () => navigation.navigate('VorplaUpIntro'),
      }}
    />
  );

  return (
    <Page
      header={{ actionLeft: back, title: i18n.t('vorplaUpMembershipView.creditReport') }}
      isLoading={isStandardUser && phase === 'loading'}
      empty={failure || invitation}
    >
      <VorplaLogo isVorplaUp containerStyle={styles.logo} />
      {reported.length > 0 ? (
        <>
          <LeadingFact
            label={i18n.t('vorplaUpMembershipView.onTime')}
            value={i18n.t('vorplaUpMembershipView.share', { paid: paid.length, all: reported.length })}
            note={i18n.t('vorplaUpMembershipView.reportedTo')}
          />
          <BureauLogos />
          <Section title={i18n.t('vorplaUpMembershipView.history')}>
            <HistoryGrid years={years} />
          </Section>
        </>
      ) : (
        <EmptyState
          picture={<CreditScore width={180} />}
          title={i18n.t('vorplaUpMembershipView.nothingYet')}
          text={i18n.t('welcomeToVorplaUpV2View.takeUpDays1')}
        />
      )}
      <NextSteps />
      <ResourceCards page="membership" />
    </Page>
  );
}

const styles = StyleSheet.create({ logo: { alignSelf: 'center' } });
