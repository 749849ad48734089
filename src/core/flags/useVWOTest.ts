import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { getVariationName } from '@/platform/experiments';

/** The variation of an A/B test that this shopper sees. The partner's first answer may come too early to hold one. */
export function useVWOTest(testKey: string, defaultVariation: string): string {
  const [variation, setVariation] = useState(defaultVariation);
  useEffect(() => {
    let isCurrent = true;
    const ask = async () => {
      const name = (await getVariationName(testKey)) || (await getVariationName(testKey));
      if (name && isCurrent) setVariation(name);
    };
    ask().catch(captureException);
    return () => {
      isCurrent = false;
    };
  }, [testKey]);
  return variation;
}
