import { useAppSelector } from '@/core/store/hooks';
import { selectMethodOfToken } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { isCardAccount, nextPaymentOf } from '../model/orderHelpers';
import type { PaymentDetail } from '../model/types';

/** What an order tells of an account, in the form of a saved one. */
const fromPayment = ({ account }: PaymentDetail): PaymentMethodAccount => ({
  token: account.token,
  account_short_id: account.account_short_id,
  account_type: { code: account.account_type_code, name: account.account_type_name },
  display_name: account.account_type_name,
  card_name: '',
  institution_name: account.institution,
  issuer_name: account.institution,
  bank_logo_url: '',
  card_logo_url: '',
  expiration_month: '',
  expiration_year: '',
  is_card_prepaid: false,
  status: '',
  created_at: '',
});

/** The account that pays the next of an order's instalments. They know it before the saved methods have come. */
export function usePayingAccount(payments: PaymentDetail[]): PaymentMethodAccount | undefined {
  const next = nextPaymentOf(payments);
  const token = next?.payment_method_token;
  const saved = useAppSelector((state) => selectMethodOfToken(state, token));
  // What a card costs must be told even when the saved methods never come.
  const cardFee = useAppSelector((state) => selectProfile(state)?.preference_fee ?? undefined);
  if (!next || !token) return undefined;
  return saved ?? { ...fromPayment(next), preference_fee: isCardAccount(next.account) ? cardFee : undefined };
}
