import type { ComponentType } from 'react';
import type { Prompt } from './usePromptQueue';

export type PromptProps = { onClose: () => void };

const loadIdentityByBank = () => import('./IdentityPrompts').then((module) => module.IdentityByBankPrompt);

/** The prompts that lie over the shop, each fetched when it opens. One without a row here is never raised. */
export const promptDialogs: Partial<Record<Prompt, () => Promise<ComponentType<PromptProps>>>> = {
  identity: loadIdentityByBank,
  identityByBank: loadIdentityByBank,
};
