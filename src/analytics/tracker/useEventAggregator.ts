/*
 * Ties a screen's event queue to a timer and to leaving the screen, and gives back the function
 * that adds to it.
 */
import { useEffect, useState } from 'react';
import { useScreenExit } from '@/core/store/hooks';
import { EventAggregator } from './EventAggregator';
import { sendTrackingEvent } from './sendTrackingEvent';

/** One queue per screen. */
export function useEventAggregator({ batchSize = 50, flushInterval = 30_000 } = {}) {
  // Only the first render's batchSize counts, while a changed flushInterval restarts the timer
  // below.
  const [aggregator] = useState(() => new EventAggregator(sendTrackingEvent, batchSize));

  useEffect(() => {
    const timer = setInterval(() => aggregator.onInterval(), flushInterval);
    return () => clearInterval(timer);
  }, [aggregator, flushInterval]);

  useScreenExit(() => aggregator.onScreenExit());

  return aggregator.aggregateEvent;
}
