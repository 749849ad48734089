/*
 * Supplies the four contents that OrderPaymentMethodCard chooses from. Balance, store and account
 * fill the common Content layout of icon, title, second line and optional chip, while the content
 * for no method sets its own texts. The store and account variants share useIsChipHidden to decide
 * whether their chip is shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Chip } from '@/components/messages/Chip';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isBankPMAccount } from '@/features/shopper/paymentMethods/model/paymentMethodHelpers';
import { selectVorplaBalanceInCents } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { titleOf } from '@/features/shopper/paymentMethods/model/paymentMethodTexts';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { VorplaBalanceIcon } from './VorplaBalanceIcon';

type AccountProps = { account: PaymentMethodAccount; isPaymentFailed: boolean };
/**
 * Unlike in AccountProps, the account may be missing, because the card picks cash in a store
 * before it asks for an account.
 */
type PayInStoreProps = { account?: PaymentMethodAccount; isPaymentFailed: boolean };

/**
 * chip is a text key, not a finished text: Content translates it, and undefined leaves the chip
 * out.
 */
type ContentProps = { icon: ReactNode; title: string; subTitle: string; chip?: TextKey };

/**
 * Title, second line and chip each carry fs-exclude, on top of the fs-mask of the card around
 * them, as they can show account data.
 */
function Content({ icon, title, subTitle, chip }: ContentProps) {
  return (
    <View style={styles.row}>
      {icon}
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Subhead" numberOfLines={2} fsClass="fs-exclude">
          {title}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Caption1" color="info" fsClass="fs-exclude">
          {subTitle}
        </VorplaTextV2>
        {chip ? (
          <View style={styles.chip} fsClass="fs-exclude">
            <Chip
              chipType="chip_label_green"
              chipTextSize="xSmall"
              textTransform="none"
              content={i18n.t(chip)}
            />
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Bank accounts get the bank icon, other accounts the card icon, and a missing account the shop
 * front. Cash in a store passes its account on, so the shop front appears there only without one.
 */
function AccountIcon({ account }: { account?: PaymentMethodAccount }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.circle, { backgroundColor: colors.backgroundGrayTransparent }]}>
      <MaterialIcon
        name={account ? (isBankPMAccount(account) ? 'account-balance' : 'credit-card') : 'storefront'}
        size={18}
        color={colors.grayIcon}
      />
    </View>
  );
}

/** A card that has just failed isn't called instant. */
const useIsChipHidden = ({ account, isPaymentFailed }: PayInStoreProps) =>
  useLateSaverFeeUI() && !isBankPMAccount(account) && isPaymentFailed;

/**
 * The amount comes from the Redux store and is the balance available, not the part this payment
 * will use.
 */
export function BalanceContent() {
  const cents = useAppSelector(selectVorplaBalanceInCents);
  return (
    <Content
      icon={<VorplaBalanceIcon width={40} height={40} />}
      title={i18n.t('orderPaymentDetails.vorplaBalance')}
      subTitle={i18n.t('selectPaymentMethodBottomSheet.vorplaBalanceAvailable', {
        amount: i18n.formatCents(cents),
      })}
    />
  );
}

/**
 * With the flag on, a missing method is no error: the title is neutral, and the note stands here
 * because the card then omits its footer. With the flag off, the title has the error colour and
 * the note is left to that footer.
 */
export function NoMethodContent({ note }: { note?: string }) {
  const isLateSaverFeeOn = useLateSaverFeeUI();
  return (
    <View style={styles.texts}>
      <VorplaTextV2
        dynamicType="Subhead"
        numberOfLines={isLateSaverFeeOn ? 1 : 2}
        color={isLateSaverFeeOn ? undefined : 'error'}
      >
        {i18n.t(isLateSaverFeeOn ? 'orderPaymentDetails.scheduledPaymentNotSelected' : 'addPM')}
      </VorplaTextV2>
      {isLateSaverFeeOn && note ? (
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {note}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

export function PayInStoreContent(props: PayInStoreProps) {
  // The chip goes only if the flag is on, the account is not a bank account and the payment
  // failed; with the flag off it stays even after a failure. Inside useIsChipHidden the flag hook
  // has to stay first in the && chain, or it would be skipped on some renders.
  const isChipHidden = useIsChipHidden(props);
  return (
    <Content
      icon={<AccountIcon account={props.account} />}
      title={i18n.t('orderPaymentMethodCard.payInStore')}
      subTitle={i18n.t('orderPaymentMethodCard.barcodeExpirationHour')}
      chip={isChipHidden ? undefined : 'selectPaymentMethodModal.instantProcessing'}
    />
  );
}

export function AccountContent(props: AccountProps) {
  const { account } = props;
  // Never true for a bank account, so its chip also survives a failed payment.
  const isChipHidden = useIsChipHidden(props);
  const isBank = isBankPMAccount(account);
  const { expiration_month: month, expiration_year: year } = account;
  // Only the wording depends on the kind of account here; whether the chip is shown was settled by
  // isChipHidden.
  const chip = isBank
    ? 'selectPaymentMethodBottomSheet.bankChipText'
    : 'selectPaymentMethodModal.instantProcessing';
  // Bank accounts and cards without a month use the text cardDescV2. Otherwise month and year are
  // joined as they come: 4 and 2027 give "4/2027".
  return (
    <Content
      icon={<AccountIcon account={account} />}
      title={titleOf(account)}
      // Until the saved methods are there, a card is known without its expiry.
      subTitle={i18n.t(isBank || !month ? 'cardDescV2' : 'cardDesc', {
        accountShortID: account.account_short_id,
        accountExpire: `${month}/${year}`,
      })}
      chip={isChipHidden ? undefined : chip}
    />
  );
}

/**
 * A radius of 20 is half of 40 and makes the icon's ground a circle. It is as large as the balance
 * icon, so the texts start at the same place in all three Content variants.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH + Spacing.FOUR },
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: Spacing.TWO },
  chip: { alignSelf: 'flex-start', marginTop: Spacing.TWO },
});
