/*
 * Builds two families of analytics events. In the spending power family every entry reports the
 * same event, Events.SPENDING_POWER, and is told apart by the fixed `step` in its fields, so the
 * step constant carries the meaning. The referral family works the other way round: each entry has
 * an event name of its own and passes no fields builder.
 */
import { type Id, type Text, event } from '../event';
import { Events, SPENDING_POWER_STEP } from '../events';

export const spendingPowerFamily = () => {
  const S = SPENDING_POWER_STEP;
  // The step is bound while the family is built, so a caller of these entries has no argument to
  // pass.
  const step = (taken: string) => event(Events.SPENDING_POWER, () => ({ step: taken }));
  // When the caller leaves the store out, `store_id` is still a key of the fields, with the value
  // undefined.
  const atStore = (taken: string) =>
    event(Events.SPENDING_POWER, (storeId?: Id) => ({ step: taken, store_id: storeId }));
  // The one argument lands in `flow`, so moving an entry between this helper and atStore changes
  // what its callers' argument means.
  const inFlow = (taken: string) => event(Events.SPENDING_POWER, (flow?: Text) => ({ step: taken, flow }));

  return {
    JoinSpendingPowerPressed: step(S.JOIN_SPENDING_POWER_BANNER_PRESSED),
    SpendingPowerBannerPressed: step(S.SPENDING_POWER_BANNER_PRESSED),
    MerchantSpendingPowerPressed: atStore(S.MERCHANT_SPENDING_POWER_PRESSED),
    MerchantSpendingPowerMakePayment: atStore(S.MERCHANT_SPENDING_POWER_MAKE_PAYMENT),
    FinishYourProfileShown: inFlow(S.FINISH_YOUR_PROFILE_SHOWN),
    GetAccurateSpendingPowerShown: inFlow(S.GET_ACCURATE_SPENDING_POWER_SHOWN),
    GetAccurateSpendingPowerPressed: inFlow(S.GET_ACCURATE_SPENDING_POWER_PRESSED),
    DeclinedMerchantSpendingPower: event(Events.SPENDING_POWER, (merchantName?: Text, declineCode?: Id) => ({
      step: S.DECLINED_MERCHANT_SPENDING_POWER,
      merchantName,
      decline_code: declineCode,
    })),
    ConnectYourBankAccountClicked: step(S.CONNECT_YOUR_BANK_ACCOUNT),
    BankAccountConnectedSuccess: step(S.BANK_ACCOUNT_CONNECT_SUCCESS),
    MakeAPaymentClicked: step(S.MAKE_A_PAYMENT_CLICKED),
    ConnectYourPaymentMethodtClicked: inFlow(S.ADD_PAYMENT_METHOD_PRESSED),
    ConnectYourDebitCardClicked: step(S.CONNECT_YOUR_DEBIT_CARD),
    DebitCardConnectSuccess: step(S.DEBIT_CARD_CONNECT_SUCCESS),
  };
};

export const userReferralFamily = () => ({
  ButtonPressed: event(Events.USER_REFERRAL_BUTTON_PRESSED),
  AllowedContacts: event(Events.USER_REFERRAL_ALLOWED_CONTACTS),
  ContactsShown: event(Events.USER_REFERRAL_CONTACTS_SHOWN),
  SendButtonPressed: event(Events.USER_REFERRAL_SEND_BUTTON_PRESSED),
  ShareButtonPressed: event(Events.USER_REFERRAL_SHARE_BUTTON_PRESSED),
  InstructionShown: event(Events.USER_REFERRAL_INSTRUCTION_SHOWN),
  LinkCopiedFromInstruction: event(Events.USER_REFERRAL_LINK_COPIED_FROM_INSTRUCTION),
});
