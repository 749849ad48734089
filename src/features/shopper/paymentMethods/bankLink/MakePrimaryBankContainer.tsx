/*
 * Posts the accounts of a finished bank link as soon as the page opens, then follows the store for
 * the outcome. An error gives a failure page with a way back, no account yet gives a loading page,
 * and an account gives the question whether it should become the default. Refusing leaves at once,
 * while agreeing passes the same exit on to makePrimary.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { uuidv4 } from '@/platform/crypto';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { FailureCross } from '@/components/illustrations/FailureCross';
import { Alert } from '@/components/messages/Alert';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { useRouteParams } from '@/navigation/routes/hooks';
import { useMakePrimary } from '../addBank/useMakePrimary';
import { StepBody } from '../common/StepBody';
import { postBankItem } from '../model/paymentMethodActions';
import { selectNewBankError, selectVorplaAccounts } from '../model/paymentMethodSelectors';
import { linkFailureText } from './showLinkFailure';

/** Sends the accounts of a finished bank link, and offers the first of them as the default. */
export function MakePrimaryBankContainer() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { publicToken, accountIDs, requirePad, institution, onSuccess } = useRouteParams<'MakePrimaryBank'>();
  // An empty list leaves `account` undefined, which keeps the page loading.
  const [account] = useAppSelector(selectVorplaAccounts);
  const error = useAppSelector(selectNewBankError);
  const { makePrimary, hasTwoDefaults, isSettingDefault } = useMakePrimary();
  const whenInFront = useWhenInFront();

  // An effect event reads the current params without being a dependency, so the effect below can
  // run on mount alone. With the params as dependencies, a changed one would post the same link
  // again under a new uuid.
  const send = useEffectEvent(() => {
    dispatch(
      postBankItem({ uuid: uuidv4(), token: publicToken, provider: 1, account_ids: accountIDs, requirePad }),
    );
  });
  // Before anything is drawn: the state may still hold the accounts of an earlier link.
  useLayoutEffect(() => send(), []);

  // The opener's own onSuccess replaces the step back, so a caller that passes one must also see
  // to the navigation.
  const leave = () => whenInFront(onSuccess ?? navigation.goBack);
  // Checked before the account, because a failed posting may leave no account, and the page would
  // then go on loading.
  if (error) {
    return (
      <Page>
        <EmptyState
          picture={<FailureCross width={120} />}
          title={linkFailureText(typeof error === 'string' ? error : undefined)}
          action={{ title: i18n.t('goBack'), onPress: navigation.goBack }}
        />
      </Page>
    );
  }
  if (!account) return <Page isLoading />;
  return (
    <Page
      fsClass="fs-mask"
      foot={
        <>
          <PageButton
            title={i18n.t('continue')}
            isLoading={isSettingDefault}
            onPress={() => makePrimary(account.token, leave)}
          />
          <PageButton
            kind="quiet"
            title={i18n.t('cancel')}
            onPress={() => {
              // Only the refusal is reported here; the account stays linked, since it was posted
              // when the page opened.
              GAEventCatalog.PaymentMethodManagement.PaymentMethodPrimaryDenied();
              leave();
            }}
          />
        </>
      }
    >
      <StepBody
        heading={
          hasTwoDefaults ? 'Set as a default scheduled payment method' : 'Set as primary payment method'
        }
        subHeading={i18n.t('addPayMthNewNote', {
          institution,
          accountType: account.account_type_name,
          accountShort: account.account_short_id,
        })}
      />
      <Alert color="success" subTitle={i18n.t('addPayMthNewDesc')} />
    </Page>
  );
}
