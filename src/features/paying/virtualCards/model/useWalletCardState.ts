import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { onAppStateChange } from '@/platform/app';
import { canAddPaymentPass, isWalletAvailable, type pushToWalletEmitter } from '@/platform/wallet';
import { PlatformIsIOS } from '@/core/utils/general';
import type { CardEntry } from './types';

/** "hidden" until the wallet has answered. */
export type WalletCardState = 'hidden' | 'addToWallet' | 'inWallet';
export type WalletEvents = typeof pushToWalletEmitter;

type Card = { virtual_card: Pick<CardEntry['virtual_card'], 'card_last_four' | 'card_holder_data'> };

/** The wallet needs a moment before it knows of a card that was just added. */
const WALLET_PAUSE_MS = 1000;

/** Whether a card can be added to the phone's wallet. Undefined when that can't be told. */
async function canBeAdded({ virtual_card: card }: Card): Promise<boolean | undefined> {
  if (!PlatformIsIOS) return canAddPaymentPass(card.card_last_four, 4, 4);
  if (!(await isWalletAvailable())) return true;
  if (!card.card_holder_data) return undefined;
  await new Promise((resolve) => setTimeout(resolve, WALLET_PAUSE_MS));
  return canAddPaymentPass(card.card_holder_data.pan.slice(-4));
}

/** Asks again whenever the answer may have changed: on focus, after adding a card, and on coming back to the app. */
export function useWalletCardState({
  card,
  pushToWalletEmitter: events,
}: {
  card?: Card | null;
  pushToWalletEmitter: WalletEvents;
}): WalletCardState {
  const [state, setState] = useState<WalletCardState>('hidden');

  const check = useCallback(() => {
    let isCurrent = true;
    if (card) {
      canBeAdded(card).then(
        (answer) => {
          if (isCurrent && answer !== undefined) setState(answer ? 'addToWallet' : 'inWallet');
        },
        // Many phones have no wallet: their button stays as it is.
        () => {},
      );
    }
    return () => {
      isCurrent = false;
    };
  }, [card]);

  useFocusEffect(check);

  useEffect(() => {
    let forget = () => {};
    const checkAgain = () => {
      forget();
      forget = check();
    };
    const subscription = PlatformIsIOS ? events.addListener('passCreated', checkAgain) : undefined;
    const unsubscribe = onAppStateChange((appState) => {
      if (appState === 'active') checkAgain();
    });
    return () => {
      forget();
      subscription?.remove();
      unsubscribe();
    };
  }, [check, events]);

  return state;
}
