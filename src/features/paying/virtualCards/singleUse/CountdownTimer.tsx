import { useEffect, useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { CenteredText } from '@/components/text/CenteredText';

/** Counts down to zero from the first `hours` and `minutes`. Later values are ignored. */
export function CountdownTimer({ hours, minutes }: { hours: number; minutes: number }) {
  const [left, setLeft] = useState(hours * 60 + minutes);
  const isRunning = left > 0;
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setLeft((current) => Math.max(0, current - 1)), 60_000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return (
    <CenteredText color="info">
      {i18n.t('manageCardDetail.expireTimer', { hours: Math.floor(left / 60), minutes: left % 60 })}
    </CenteredText>
  );
}
