/*
 * Shows a row with the credit an order earned and, once it is pressed, a bottom sheet built from
 * the same award. One local flag joins the two: the row sets it and the sheet's onClose clears it.
 */
import { useState } from 'react';
import { selectShowsEarnedCredit } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import type { Order } from '../../model/types';
import { SpendBackAwardBottomSheet } from '../sheets/SpendBackAwardBottomSheet';
import { VorplaSpendEarned } from '../sheets/VorplaSpendEarned';

/** The credit that the order earned, and what it is about. */
export function SpendAward({ order: { vorpla_back_award: award } }: { order: Order }) {
  const [isOpen, setIsOpen] = useState(false);
  const isAwardShown = useAppSelector(selectShowsEarnedCredit);
  // Both hooks run before this exit, so each render calls them in the same order. An award of 0
  // cents counts as none.
  if (!isAwardShown || !award || award.amount_awarded_in_cents <= 0) return null;
  return (
    <>
      <VorplaSpendEarned
        amountEarned={i18n.formatCents(award.amount_awarded_in_cents)}
        onPress={() => setIsOpen(true)}
      />
      <SpendBackAwardBottomSheet isVisible={isOpen} onClose={() => setIsOpen(false)} content={award} />
    </>
  );
}
