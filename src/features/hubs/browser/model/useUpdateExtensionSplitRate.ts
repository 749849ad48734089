/*
 * Turns the rate's text into a number and writes it to the extension's preferences, on mount and
 * whenever the text changes.
 */
import { useEffect } from 'react';
import { ExtensionAppGroupManager } from './extensionPreferences';

type Rates = { display_split_rate: string; actual_split_rate: string };

/** The extension shows a price by this share. */
export function useUpdateExtensionSplitRate({ display_split_rate: rate }: Partial<Rates> = {}): void {
  useEffect(() => {
    // A missing rate counts as 1.0.
    const share = Number.parseFloat(rate ?? '1.0');
    void ExtensionAppGroupManager.setSplitAmount(Number.isNaN(share) ? '1.0' : String(share));
  }, [rate]);
}
