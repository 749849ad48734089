import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { calculateTotalPaidAmountForPayNow } from '@/features/paying/orders/model/paying/paymentSelectionCalculators';
import { canBeChosen } from '../model/chooserRules';
import { allMethodsOf } from '../model/paymentMethodHelpers';
import type { PaymentMethodAccount, PayNowIntent } from '../model/types';

type MethodChoiceOptions = {
  accounts: PaymentMethodAccount[];
  current?: PaymentMethodAccount;
  intent?: PayNowIntent | null;
  isBalanceApplied: boolean;
  isInStore: boolean;
  /** An order can do without a method of its own. */
  isRemovalOffered: boolean;
};

/** What the shopper has marked in the sheet. Nothing of it counts before they press "continue". */
export function useMethodChoice(options: MethodChoiceOptions) {
  const { accounts, current, intent, isRemovalOffered, ...start } = options;
  const methods = useAppSelector((state) => state.paymentMethodManagement);
  const balance = methods.vorplaBalanceAccount;
  const [picked, setPicked] = useState<string>();
  const [added, setAdded] = useState<string>();
  const isAdded = ({ token }: PaymentMethodAccount) => token === added;
  /** The method just added is saved, but isn't one of the choices here: the earlier choice stays. */
  const isAddedUnfit = allMethodsOf(methods).some(isAdded) && !accounts.some(isAdded);
  // An account that was just linked may arrive after the sheet has opened.
  const token = (isAddedUnfit ? undefined : added) ?? picked ?? current?.token;
  const [isBalanceApplied, setIsBalanceApplied] = useState(start.isBalanceApplied && !start.isInStore);
  const [isInStore, setIsInStore] = useState(start.isInStore);
  const [isRemoval, setIsRemoval] = useState(false);
  const [isDefaultWanted, setIsDefaultWanted] = useState(false);

  const available = balance?.available_balance_in_cents ?? 0;
  const due = calculateTotalPaidAmountForPayNow(intent?.summary ?? null) ?? 0;
  const isCovered = isBalanceApplied && available > 0 && available >= due;
  const account = accounts.find((one) => one.token === token && canBeChosen(one));
  const chosen = isInStore || isCovered || isRemoval ? undefined : account;

  const payByMethod = () => {
    setIsInStore(false);
    setIsRemoval(false);
    // The balance pays everything, so another method means: not the balance.
    if (isCovered) setIsBalanceApplied(false);
  };

  return {
    balance,
    account: chosen,
    isBalanceApplied,
    isCovered,
    isInStore,
    isRemovalOffered,
    isRemoval,
    isDefaultWanted,
    setIsDefaultWanted,
    isComplete: isInStore || isCovered || isRemoval || Boolean(chosen),
    isAddedUnfit,
    pick: (next: string) => {
      setPicked(next);
      setAdded(undefined);
      payByMethod();
    },
    /** A new card is marked once it is listed. */
    pickAdded: (next: string) => {
      setAdded(next);
      payByMethod();
    },
    pickRemoval: () => setIsRemoval(true),
    pickInStore: () => {
      setIsInStore(true);
      setIsBalanceApplied(false);
    },
    switchBalance: (isOn: boolean) => {
      setIsBalanceApplied(isOn);
      if (isOn) setIsInStore(false);
    },
  };
}

export type MethodChoice = ReturnType<typeof useMethodChoice>;
