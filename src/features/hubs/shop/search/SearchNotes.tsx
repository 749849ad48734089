/*
 * Holds the notes that stand in for search results: one for a failed search and two for an empty
 * one. `NothingFoundFor` builds its wording from the term and hands it to `NothingFound`, which
 * adds the picture and the gutter.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { EmptySearch } from '@/components/illustrations/EmptySearch';
import { RetryNote } from '@/components/messages/RetryNote';
import { EmptyState } from '@/components/page/EmptyState';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';

const LONGEST_QUOTE = 40;

type FailureProps = {
  text: string;
  onRetry: () => void;
  /** Other content stands beside it. */
  isNote: boolean;
};

export function SearchFailure({ text, onRetry, isNote }: FailureProps) {
  const advice = useFailureAdvice();
  // Both looks take the same `text` and `onRetry`, so only the component is switched here.
  const Look = isNote ? RetryNote : NotLoaded;
  return (
    <View style={styles.note}>
      <Look text={`${text} ${advice}`} onRetry={onRetry} />
    </View>
  );
}

/**
 * The caller's props are spread last, so a `role` passed in replaces 'status'.
 */
export function NothingFound(props: Omit<ComponentProps<typeof EmptyState>, 'picture'>) {
  return (
    <View style={styles.note}>
      <EmptyState role="status" picture={<EmptySearch width={140} />} {...props} />
    </View>
  );
}

export function NothingFoundFor({ term }: { term: string }) {
  // A term of 40 characters is quoted whole; one of 41 becomes its first 40 and an ellipsis.
  const quote = term.length > LONGEST_QUOTE ? `${term.slice(0, LONGEST_QUOTE)}…` : term;
  return (
    <NothingFound
      title={`${i18n.t('storesSearch.couldntFindStores')} "${quote}"`}
      text={i18n.t('storesSearch.tryOtherWords')}
    />
  );
}

const styles = StyleSheet.create({ note: { paddingHorizontal: GUTTER, paddingVertical: Spacing.EIGTH } });
