import { useId } from 'react';
import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { reportUnexpected } from '@/core/utils/errors';
import { tell } from '@/core/utils/tell';
import { noteShopper } from './queryClient';

type Options<Input, Answer> = {
  /** Hooks with the same key share one change at a time, also across screens. Without one, each has its own. */
  key?: unknown[];
  onSuccess?: (answer: Answer, input: Input) => void;
  onError?: (error: Error, input: Input) => void;
};

/**
 * Changes something on the back end, at once or not at all. A press while the change runs is dropped. The callbacks are
 * called also when the screen has gone, but not once the shopper has signed out, and can't change the outcome.
 */
export function useChange<Answer, Input = void>(
  send: (input: Input) => Promise<Answer>,
  { key, onSuccess, onError }: NoInfer<Options<Input, Answer>> = {},
) {
  const client = useQueryClient();
  const ownKey = useId();
  const mutationKey = key ?? [ownKey];
  const { mutateAsync, data, error, reset } = useMutation({
    mutationKey,
    mutationFn: ({ input }: { input: Input; isStillHere: () => boolean }) => send(input),
    onSuccess: (answer, { input, isStillHere }) => {
      if (isStillHere()) tell(() => onSuccess?.(answer, input));
    },
    onError: (failure, { input, isStillHere }) => {
      reportUnexpected(failure);
      if (isStillHere()) tell(() => onError?.(failure, input));
    },
  });
  const thisChange = { mutationKey, exact: true };

  return {
    /** Never rejects. Answers nothing when the press was dropped, the change failed, or the shopper has left. */
    async mutate(input: Input): Promise<Answer | undefined> {
      if (client.isMutating(thisChange) > 0) return undefined;
      const isStillHere = noteShopper();
      const answer = await mutateAsync({ input, isStillHere }).catch(() => undefined);
      return isStillHere() ? answer : undefined;
    },
    isPending: useIsMutating(thisChange) > 0,
    data,
    error,
    reset,
  };
}
