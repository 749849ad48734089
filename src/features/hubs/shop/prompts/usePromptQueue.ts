import { use, useCallback, useEffect, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { afterSending } from '@/core/http/sending';
import { PromptsHeld } from '../model/promptsHeld';

/** Of several that are due, the first opens: what the shopper asked for comes before what we want of them. */
const ORDER = [
  'identity',
  'identityByBank',
  'ssnResult',
  'push',
  'tour',
  'tierReset',
  'tierUpgrade',
  'tierDowngrade',
  'ssnBackfill',
  'guide',
] as const;

export type Prompt = (typeof ORDER)[number];

/** One prompt at a time, and only while the shop is in front. One that is open stays until it is closed. */
export function usePromptQueue() {
  const [due, setDue] = useState<Prompt[]>([]);
  const [open, setOpen] = useState<Prompt>();
  const mayOpen = [useIsFocused(), !use(PromptsHeld), !open].every(Boolean);
  const next = mayOpen ? ORDER.find((prompt) => due.includes(prompt)) : undefined;
  useEffect(() => next && afterSending(() => setOpen(next)), [next]);

  // Effects raise prompts: another function each time would raise them without end.
  const raise = useCallback((prompt: Prompt) => setDue((others) => [...others, prompt]), []);
  const close = useCallback(() => {
    setDue((others) => others.filter((prompt) => prompt !== open));
    setOpen(undefined);
  }, [open]);
  return { open, raise, close };
}
