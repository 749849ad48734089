import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import type { ReportAnswers } from './reportHelpers';
import * as stored from '@/features/paying/virtualCards/model/cardStorage';

const slots = {
  problem: [
    stored.getReportFraudVCSelectAProblemAsyncStore,
    stored.saveReportFraudVCSelectAProblemAsyncStore,
  ],
  description: [stored.getReportFraudVCTellUsMoreAsyncStore, stored.saveReportFraudVCTellUsMoreAsyncStore],
  ques1: [stored.getReportFraudVCOtherAccessAsyncStore, stored.saveReportFraudVCOtherAccessAsyncStore],
  ques2: [
    stored.getReportFraudVCWrittenDownDetailsAsyncStore,
    stored.saveReportFraudVCWrittenDownDetailsAsyncStore,
  ],
  ques3: [stored.getReportFraudVCUsedInStoreAsyncStore, stored.saveReportFraudVCUsedInStoreAsyncStore],
} as const;

const none: ReportAnswers = { problem: '', description: '', ques1: '', ques2: '', ques3: '' };

async function readAnswers(): Promise<ReportAnswers> {
  const entries = await Promise.all(
    Object.entries(slots).map(async ([slot, [read]]) => [slot, await read()]),
  );
  return Object.fromEntries(entries);
}

/**
 * The answers of a report, undefined until the stored ones are read. The screen goes by its own copy, and so never
 * waits for a write; the stored ones bring back a report that the app's closing cut short.
 */
export function useReportAnswers() {
  const [answers, setAnswers] = useState<ReportAnswers>();

  useEffect(() => {
    readAnswers().then(setAnswers, (error: unknown) => {
      captureException(error);
      setAnswers(none);
    });
    return () => {
      stored.clearReportFraudVCAsyncStore().catch(captureException);
    };
  }, []);

  const keep = (slot: keyof ReportAnswers, answer: string) => {
    setAnswers((current = none) => ({ ...current, [slot]: answer }));
    slots[slot][1](answer).catch(captureException);
  };
  return [answers, keep] as const;
}
