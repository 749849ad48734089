/*
 * Turns the saved cards, the saved banks and the default token into two ready-made section
 * entries, each with rows, texts and an add action. Two switches shape them: whether checkout
 * needs a card first, and whether the current configuration allows bank accounts. The caller only
 * maps over the result. As a hook it has to be called while rendering.
 */
import { ConfigMap } from '@/core/config/configMap';
import { selectNeedsCardAtCheckout } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { defaultMarks, navigateToAddBank, navigateToAddCard } from '../model/addPaymentMethodRoutes';
import type { PaymentMethodSectionProps } from './PaymentMethodSection';
import { selectBanks, selectDefaultMethod, selectPaymentCards } from '../model/paymentMethodSelectors';
import type { PaymentMethodAccount } from '../model/types';

export type MethodSection = PaymentMethodSectionProps & {
  /** The rows: the default card comes first. */
  data: PaymentMethodAccount[];
  linkTitle: string;
};

/** Cards, then bank accounts, each with its way to add one. Checkout needs a card before a bank account helps. */
export function usePaymentMethodSections(): MethodSection[] {
  const cards = useAppSelector(selectPaymentCards);
  const banks = useAppSelector(selectBanks);
  const defaultToken = useAppSelector(selectDefaultMethod)?.token;
  const isCardFirst = useAppSelector(selectNeedsCardAtCheckout);
  const isBankAllowed = ConfigMap.getCurrent().toggles.allowAddingBankAccount;
  // True only while checkout demands a card and none is saved. It hides the bank add button and
  // selects the note about adding a card first.
  const needsCard = isCardFirst && !cards.length;
  const hasMethods = cards.length + banks.length > 0;
  // Without a default method defaultToken is undefined, so a card that has a token doesn't match
  // and the order stays as it was.
  const isDefault = ({ token }: PaymentMethodAccount) => token === defaultToken;

  // With cards A, B, C and B as default, data becomes B, A, C while accounts stays A, B, C. The
  // bank note is chosen in order: a disallowed bank account wins even when banks are saved, then
  // saved banks, then a needed card.
  return [
    {
      mkey: 'card',
      title: i18n.t('cards'),
      data: [...cards.filter(isDefault), ...cards.filter((card) => !isDefault(card))],
      accounts: cards,
      linkTitle: i18n.t('ccardLinkTitle'),
      subtitle: i18n.t('noCards'),
      addText: i18n.t('addCardButtonLabel'),
      showAddButton: !isCardFirst || !cards.length,
      butType: 'primary',
      // The marks depend on cards and banks together, so a shopper with only a bank account
      // already counts as having methods.
      addPress: () => navigateToAddCard(defaultMarks(hasMethods)),
    },
    {
      mkey: 'bank',
      title: i18n.t('bankAccountsHeader'),
      data: banks,
      accounts: banks,
      linkTitle: i18n.t('bankAccountLinkTitle'),
      subtitle: i18n.t(
        !isBankAllowed
          ? 'payMthdNotAllowed'
          : banks.length
            ? 'bankNote'
            : needsCard
              ? 'noBanksBeforeCard'
              : 'noBanks',
      ),
      addText: i18n.t('addBankAcc'),
      showAddButton: isBankAllowed && !needsCard,
      butType: cards.length ? 'primary' : 'secondary',
      addPress: () => navigateToAddBank(),
    },
  ];
}
