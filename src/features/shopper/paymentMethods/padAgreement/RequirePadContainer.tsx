/*
 * Shows the debit agreement that fits the country and lets the shopper agree once it reports
 * itself ready. Agreeing takes one of two ways. With `sendResponse` in the params the answer is
 * handed back and the page closes; otherwise the linked accounts are posted and then offered as
 * the default, and the page closes before the opener's `onSuccess` is called.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { uuidv4 } from '@/platform/crypto';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { Spacing } from '@/components/styles/spacing';
import { NavigationService } from '@/navigation/routes/service';
import { useRouteParams } from '@/navigation/routes/hooks';
import { showLinkFailure } from '../bankLink/showLinkFailure';
import { useNewBankAsDefault } from '../bankLink/useNewBankAsDefault';
import { type NewBankFailure, postBankItem } from '../model/paymentMethodActions';
import { selectDefaultMethod } from '../model/paymentMethodSelectors';
import { AgreementPage } from './AgreementPage';
import { AgreementText } from './AgreementText';

/**
 * Nobody's bank account is debited without their consent. A form that asked for it is only told; after a bank link the
 * accounts are added here.
 */
export function RequirePadContainer() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // `accountIDs` and `publicToken` are read only when there is no `sendResponse`, so a form can
  // leave them out.
  const {
    countryCode,
    sendResponse,
    accountIDs = [],
    publicToken = '',
    setNoDefaultScheduledPaymentAccount,
    onSuccess,
  } = useRouteParams<'PadAgreement'>();
  const [canAgree, setCanAgree] = useState(false);
  const [hasAgreed, setHasAgreed] = useState(false);
  const schedDefaultPaymentMethod = useAppSelector(selectDefaultMethod);
  const whenInFront = useWhenInFront();
  const offerAsDefault = useNewBankAsDefault({
    schedDefaultPaymentMethod,
    // The page goes first: its opener only knows its own way back.
    onSuccess: (account) =>
      whenInFront(() => {
        NavigationService.goBack();
        onSuccess?.(account);
      }),
    setNoDefaultScheduledPaymentAccount,
    isAlwaysAsked: true,
  });

  const title = i18n.t('requirePadPageTitle');
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const agree = () => {
    // Not set back anywhere, so the button stays in its loading state until the page is left.
    setHasAgreed(true);
    if (sendResponse) {
      // Only consent is reported: leaving the page without agreeing sends nothing from here.
      sendResponse(true);
      NavigationService.goBack();
      return;
    }
    const item = { uuid: uuidv4(), token: publicToken, provider: 1 as const, account_ids: accountIDs };
    // A bank link serves once: the way on is another one.
    const fail = (reason?: NewBankFailure) =>
      showLinkFailure(reason, () => whenInFront(NavigationService.goBack));
    // `requirePad` can be true here because this point is reached only by agreeing. An answer with
    // an empty list of accounts is handled as a failure without a reason.
    dispatch(
      postBankItem(
        { ...item, requirePad: true },
        (accounts) => (accounts.length ? offerAsDefault(accounts) : fail()),
        fail,
      ),
    );
  };

  // Only the code 'CA' gets the web page. Any other code, or none, gets the back end's text.
  const Agreement = countryCode === 'CA' ? AgreementPage : AgreementText;
  return (
    <StyledSafeArea edges={['left', 'right', 'bottom']}>
      <Agreement onReady={() => setCanAgree(true)} />
      {canAgree ? (
        <View style={styles.foot}>
          <VorplaButtonsV2
            buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
            title={i18n.t('padSubmitButtonTitle')}
            isLoading={hasAgreed}
            onPress={agree}
            containerStyle={styles.button}
            testID="agree"
          />
        </View>
      ) : null}
    </StyledSafeArea>
  );
}

const styles = StyleSheet.create({
  foot: { padding: Spacing.SIXTEEN },
  button: { alignSelf: 'stretch' },
});
