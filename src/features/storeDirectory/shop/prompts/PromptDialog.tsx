import { IdentityByBankPrompt } from './IdentityPrompts';
import type { Prompt } from './usePromptQueue';

/** The prompts that lie over the shop. Most starts show none, and never fetch this. */
export function PromptDialog({ onClose }: { prompt: Prompt; onClose: () => void }) {
  return <IdentityByBankPrompt onClose={onClose} />;
}
