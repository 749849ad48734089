/*
 * Offers a page with one field for a promo code, and shows guests their own content instead. A
 * submitted code goes through the promo slice; a refusal appears at the field, and a success is
 * copied into route parameters for the result page. The slice outlives this page and is used by
 * the sheet as well, so `wasSent` decides whether an outcome belongs here. Each time the page gets
 * the focus, it starts over with an empty field.
 */
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { Platform, StyleSheet, type TextInput as NativeTextInput, View } from 'react-native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { selectAreOlderFlagsThere } from '@/core/flags/fetching';
import { selectTakesCodesAsTyped } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { getTrackingID } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { TextInput } from '@/components/inputs/TextInput';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { getRemoteConfigRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { SpendsOfGuest } from '../list/SpendsOfGuest';
import {
  applyPromoCodeFailure,
  applyPromoCodeRequest,
  clearPromoCode,
  leavePromoCode,
} from '../model/vorplaSpendPromoSlice';
import { localizeStatusMessages } from '../model/localizeStatusMessages';

/** Three groups of five. Android's keyboards garble a field that changes what they type. */
const codeMask = {
  mask: '*****-*****-*****',
  ...(Platform.OS !== 'android' && { translation: { '*': (typed: string) => typed.toUpperCase() } }),
};

/** "03/14/26" as a time: the day ends the credit wherever the shopper is. */
function timeOfExpiry(text: string): string {
  // "03/14/26" gives month 03, day 14 and year 26, and so "2026-03-14". Text of another form
  // matches nothing, leaves `year` undefined and gives '', for which the result page shows no
  // expiry.
  const [, month, day, year] = /^(\d{2})\/(\d{2})\/(\d{2})$/.exec(text) ?? [];
  return year ? `20${year}-${month}-${day}` : '';
}

/** Takes a code on a page of its own. */
export function RedeemCodeView() {
  // The hooks for codes live in `CodePage`, so a guest's visit neither clears the slice nor moves
  // the focus to a field.
  if (useIsStandardUser()) return <CodePage />;
  return (
    <Page>
      <SpendsOfGuest />
    </Page>
  );
}

function CodePage() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { isFetching, success, errorMessage, amount, expirationDate } = useAppSelector(
    (state) => state.vorplaSpendPromoSlice,
  );
  const areFlagsThere = useAppSelector(selectAreOlderFlagsThere);
  const isPlain = useAppSelector(selectTakesCodesAsTyped);
  const [code, setCode] = useState('');
  /** Outcomes of codes that were sent elsewhere aren't this page's. */
  const [wasSent, setSent] = useState(false);
  const field = useRef<NativeTextInput>(null);

  // As an effect event it reads the flags without being a dependency. Otherwise the arrival of the
  // flags would run the effect below again, and its cleanup would mark a code on its way as left.
  const loadFlags = useEffectEvent(() => {
    if (!areFlagsThere) dispatch(getRemoteConfigRequest());
  });
  useEffect(() => {
    dispatch(clearPromoCode());
    loadFlags();
    return () => void dispatch(leavePromoCode());
  }, [dispatch]);

  // Also on the way back from what a code has given.
  useFocusEffect(
    useCallback(() => {
      setCode('');
      // Also hides an error that the slice still holds, since the field shows one only for a code
      // sent from here.
      setSent(false);
      field.current?.focus();
    }, []),
  );

  const submitPromoCode = async () => {
    // The done key can submit while the waiting layer covers the button.
    if (isFetching) return;
    // Comes before the check for an empty code, because that error too is shown only when
    // `wasSent` is true.
    setSent(true);
    if (!code) {
      // No request is made. The failure action puts the status where a refusal from the server
      // would be, so the field shows both in the same way.
      dispatch(applyPromoCodeFailure('promo_code_empty'));
      return;
    }
    const trackingID = (await getTrackingID()) ?? '';
    // Upper case is made here again because on Android the mask doesn't change what is typed. When
    // codes are taken as typed, "aBc" stays "aBc"; otherwise "ABC" is sent.
    dispatch(applyPromoCodeRequest({ promoCode: isPlain ? code : code.toUpperCase(), trackingID }));
  };

  const showSuccess = useEffectEvent(() => {
    if (!success || !wasSent) return;
    // Clears first, so that the next code's success is a new change. `amount` and `expirationDate`
    // below are still those of the last render, so the clearing doesn't empty them.
    dispatch(clearPromoCode());
    navigation.navigate('VorplaSpendRedeemCodeSuccessModal', {
      amount,
      expirationDate: timeOfExpiry(expirationDate),
    });
  });
  // Depends on `success` alone. The effect event supplies the current amount, date and `wasSent`.
  useEffect(() => showSuccess(), [success]);

  return (
    <>
      <Page
        foot={
          <PageButton
            title={i18n.t('redeemCodeView.redeem')}
            testID="redeem-promo-code-button"
            onPress={() => void submitPromoCode()}
          />
        }
      >
        <VorplaTextV2 dynamicType="Body" color="info">
          {i18n.t('redeemCodeView.explanation')}
        </VorplaTextV2>
        <TextInput
          ref={field}
          testID="promo-code-input"
          label={i18n.t('redeemCodeView.promoCode')}
          mandatory
          fsClass="fs-unmask"
          autoCapitalize={isPlain ? 'none' : 'characters'}
          autoCorrect={false}
          returnKeyType="done"
          {...(!isPlain && { maskType: 'custom', maskOptions: codeMask })}
          value={code}
          errorMessage={wasSent ? localizeStatusMessages(errorMessage) : ''}
          onChangeText={setCode}
          onSubmitEditing={() => void submitPromoCode()}
        />
      </Page>
      {isFetching ? (
        <View role="progressbar" aria-label={i18n.t('loading')} style={styles.wait}>
          <LoadingDots size={11} />
        </View>
      ) : null}
    </>
  );
}

/**
 * Lies over the page as long as a code is on its way.
 */
const styles = StyleSheet.create({
  wait: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.whiteTransparent,
  },
});
