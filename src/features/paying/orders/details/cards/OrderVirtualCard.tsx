/*
 * Shows the one-time card of an order and loads its details on request. A press dispatches
 * getVirtualCardDetails, and the result comes back through the Redux selectors. isWanted remembers
 * the press; together with the loading flag and the card number it decides between loading text,
 * error message and open sheet.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showToast } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { BaseButton } from '@/components/buttons/BaseButton';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useProgramToken } from '@/features/paying/virtualCards/model/programTokenHooks';
import { usePushToWallet } from '@/features/paying/virtualCards/model/usePushToWallet';
import { formatCardNumber } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useOnlyIssuingBank } from '@/features/paying/cardTab/model/useCardLegalText';
import { clearVirtualCardDetails, getVirtualCardDetails } from '../../model/orderActions';
import { selectIsLoadingVirtualCardDetails, selectVirtualCardDetails } from '../../model/orderSelectors';
import type { Order } from '../../model/types';
import { VirtualCardBottomSheetModal } from '../sheets/VirtualCardBottomSheetModal';

/** The one-time card that paid an order. Its number is only asked for when the shopper wants to see it. */
export function OrderVirtualCard({ order }: { order: Order }) {
  // Only the first token is used. A missing or an empty list gives undefined, and nothing is
  // drawn.
  const cardToken = order.one_time_virtual_card_tokens?.[0];
  // The card is a component of its own so that its hooks run only for an order with a token, and
  // cardToken is a string throughout.
  return cardToken ? <OneTimeCard cardToken={cardToken} /> : null;
}

const tellCopied = () => showToast(i18n.t('copied'));

function OneTimeCard({ cardToken }: { cardToken: string }) {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  const programToken = useProgramToken(useAppSelector(selectProfile));
  // The selector takes no token: it gives whatever details the store holds at the moment. Its
  // fields are read before anything was requested, so it has to give an object from the start.
  const card = useAppSelector(selectVirtualCardDetails);
  const isLoading = useAppSelector(selectIsLoadingVirtualCardDetails);
  // True from the press until the sheet is closed or the wallet flow leaves. Details in the store
  // don't open the sheet without it.
  const [isWanted, setIsWanted] = useState(false);
  const issuingBank = useOnlyIssuingBank();
  // The wallet hook gets the card number only while the card is alive, the same condition that
  // shows the wallet button in the sheet.
  const wallet = usePushToWallet({
    token: cardToken,
    pan: card.is_alive ? card.pan : '',
    onLeave: () => setIsWanted(false),
  });
  // The effect does nothing but return its cleanup, which runs on unmount. Without it the number
  // and security code would stay in the store after the shopper has left the page.
  useEffect(
    () => () => {
      dispatch(clearVirtualCardDetails());
    },
    [dispatch],
  );

  // Each press requests the details anew. The dispatch comes first, as hasFailed relies on the
  // loading flag being up once isWanted is true.
  const show = () => {
    dispatch(getVirtualCardDetails(programToken, cardToken));
    setIsWanted(true);
  };
  // Failure is inferred, not read from an error: asked for, no longer loading, and still no
  // number. The button is enabled again by then, so another press is the retry.
  const hasFailed = isWanted && !isLoading && !card.pan;
  // The sheet opens only once a number is there, so it never appears together with the error. trim
  // removes the space left when one of the names is empty, and wallet is spread last, so its props
  // win over those of the same name above.
  return (
    <View style={[styles.box, { borderColor: colors.borderLight }]}>
      <View style={styles.row}>
        <MaterialIcon name="credit-card" size={24} color={colors.grayIcon} />
        <VorplaTextV2 dynamicType="Subhead" style={styles.label}>
          {i18n.t('oneTimeCard.name')}
        </VorplaTextV2>
        <BaseButton
          type="text"
          text={i18n.t(isWanted && isLoading ? 'loading' : 'oneTimeCard.viewCard')}
          disabled={isWanted && isLoading}
          onPress={show}
        />
      </View>
      {hasFailed ? (
        <VorplaTextV2 dynamicType="Footnote" color="error" role="alert">
          {i18n.t('oneTimeCard.cardFailed')}
        </VorplaTextV2>
      ) : null}
      <VirtualCardBottomSheetModal
        isVisible={isWanted && !isLoading && Boolean(card.pan)}
        onClose={() => setIsWanted(false)}
        title={i18n.t('oneTimeCard.name')}
        cardNumber={formatCardNumber(card.pan)}
        securityCode={card.cvv_number}
        validThru={card.expiration_date}
        cardHolderName={`${card.firstname} ${card.lastname}`.trim()}
        issuingBank={issuingBank}
        onCopiedCardNumber={tellCopied}
        onCopiedSecurityCode={tellCopied}
        onCopiedValidThrough={tellCopied}
        isAddToWalletButtonShowed={card.is_alive}
        {...wallet}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginVertical: Spacing.SIXTEEN,
    marginHorizontal: GUTTER,
    padding: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 10,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  label: { flex: 1 },
});
