/*
 * The two pages on which an identity check ends. The success page reads the accounts that came
 * with the verified identity from the store, lets the shopper pick one as the default for
 * scheduled payments, and saves that choice only when Done is pressed. The failure page offers a
 * mail to support instead. Both lead back to the store directory through the same hook.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { canOpenURL, openURL } from '@/platform/linking';
import { buildSettings } from '@/core/config/buildSettings';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { FailureCross } from '@/components/illustrations/FailureCross';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { LabeledRadioButton } from '@/components/inputs/LabeledRadioButton';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { setDefaultSchedPaymentAccountRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { formattedHiddenShortCardNumber } from '@/features/shopper/paymentMethods/model/paymentMethodHelpers';
import { getPlaidIdentityStatusRequest } from '../model/plaidIdentitySlice';

/**
 * Gives back a function rather than navigating itself, so it can serve as a press handler. The
 * target is nested: StoreDirectory within Shop within Protected.
 */
function useBackToShop() {
  const navigation = useNavigation();
  return () =>
    navigation.navigate('Protected', {
      screen: 'Shop',
      params: { screen: 'StoreDirectory', params: { scrollUp: false } },
    });
}

export function IdentityVerificationSuccess() {
  const dispatch = useAppDispatch();
  const backToShop = useBackToShop();
  // The fallback to an empty list stands outside the selector on purpose: inside, it would hand
  // out a new array on each call, which the store would take for a change.
  const accounts = useAppSelector((state) => state.plaidIdentitySlice.plaidIdentityVerify?.accounts) ?? [];
  // Undefined until the shopper picks something, so no account becomes the default unasked.
  const [chosenToken, setChosenToken] = useState<string>();
  // Set for exactly one account, which gets a checkbox that can be unticked again. With two or
  // more, radio buttons share chosenToken, so picking one clears the other. With none, the list
  // draws nothing and only the text differs.
  const only = accounts.length === 1 ? accounts[0] : undefined;
  const text = only
    ? i18n.t('plaidIdentity.verifiedSuccess.subTitleOneAccount', { bankName: only.institution_name })
    : i18n.t(
        accounts.length
          ? 'plaidIdentity.verifiedSuccess.subTitleMultiAccount'
          : 'plaidIdentity.verifiedSuccess.subTitleNoAccount',
      );

  const finish = () => {
    // Without a choice the present default stays as it is.
    if (chosenToken) dispatch(setDefaultSchedPaymentAccountRequest(chosenToken));
    // Asked for again because the status in the store may date from before the check.
    dispatch(getPlaidIdentityStatusRequest());
    backToShop();
  };
  return (
    <Page hasTopEdge fsClass="fs-mask" foot={<PageButton title={i18n.t('done')} onPress={finish} />}>
      <EmptyState
        picture={<SuccessIcon />}
        title={i18n.t('plaidIdentity.verifiedSuccess.title')}
        text={text}
      />
      {only ? (
        <CheckBoxWithInput
          value={!!chosenToken}
          immediateUpdateOnValueChange
          onChange={(isTicked) => setChosenToken(isTicked ? only.token : undefined)}
          contentText={i18n.t('plaidIdentity.verifiedSuccess.setBankAsDefault', {
            bankAccount: formattedHiddenShortCardNumber(only.account_short_id),
          })}
        />
      ) : (
        accounts.map(({ token, institution_name, account_short_id }) => (
          <LabeledRadioButton
            key={token}
            title={institution_name}
            subtitle={formattedHiddenShortCardNumber(account_short_id)}
            isChecked={token === chosenToken}
            onRadioButtonPress={() => setChosenToken(token)}
          />
        ))
      )}
    </Page>
  );
}

async function sendMailToSupport(): Promise<void> {
  // The address comes from the build settings. Where the phone can't open a mailto link, the press
  // does nothing; a rejected promise reaches the crash report through the caller's catch.
  const link = `mailto:${buildSettings.SUPPORT_EMAIL}`;
  if (await canOpenURL(link)) await openURL(link);
}

export function IdentityVerificationFailure() {
  const backToShop = useBackToShop();
  return (
    <Page
      hasTopEdge
      foot={
        <>
          <PageButton title={i18n.t('ok')} onPress={backToShop} />
          <PageButton
            kind="quiet"
            title={i18n.t('plaidIdentity.verifiedFailure.email')}
            onPress={() => sendMailToSupport().catch(captureException)}
          />
        </>
      }
    >
      <EmptyState
        picture={<FailureCross width={180} />}
        title={i18n.t('plaidIdentity.verifiedFailure.title')}
        text={i18n.t('plaidIdentity.verifiedFailure.subTitle')}
      />
    </Page>
  );
}
