import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useNow } from '@/components/hooks/useNow';
import { CenteredText } from '@/components/text/CenteredText';

const MINUTE = 60_000;

/** Counts down to zero from the first `hours` and `minutes`. Later values are ignored. */
export function CountdownTimer({ hours, minutes }: { hours: number; minutes: number }) {
  // The moment, not the rest: a phone that sleeps counts nothing down.
  const [end] = useState(() => Date.now() + (hours * 60 + minutes) * MINUTE);
  const left = Math.max(0, Math.ceil((end - useNow(end)) / MINUTE));
  return (
    <CenteredText color="info">
      {i18n.t('manageCardDetail.expireTimer', { hours: Math.floor(left / 60), minutes: left % 60 })}
    </CenteredText>
  );
}
