import type { ComponentType } from 'react';
import type { Prompt } from './usePromptQueue';

export type PromptProps = { onClose: () => void };

const loadTierModals = () => import('@/features/rewards/paymentStreaks/tierModals/TierModals');

/**
 * The prompts that are dialogs over the shop, each loaded when it opens. The other three, `push`, `tour` and
 * `guide`, are shown by `ShopPrompts` itself.
 */
export const promptDialogs: Partial<Record<Prompt, () => Promise<ComponentType<PromptProps>>>> = {
  identity: () => import('./IdentityPrompts').then((module) => module.IdentityByIdPrompt),
  identityByBank: () => import('./IdentityPrompts').then((module) => module.IdentityByBankPrompt),
  ssnResult: () => import('./SsnPrompts').then((module) => module.SsnResultPrompt),
  ssnBackfill: () => import('./SsnPrompts').then((module) => module.SsnBackfillPrompt),
  tierReset: () => loadTierModals().then((module) => module.TierResetModal),
  tierUpgrade: () => loadTierModals().then((module) => module.TierUpgradeModal),
  tierDowngrade: () => loadTierModals().then((module) => module.TierLevelDecreaseModal),
};
