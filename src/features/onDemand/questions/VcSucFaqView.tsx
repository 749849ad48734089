/*
 * Logs the opening of the FAQ once, on mount, and shows the shared single-use card sections with
 * their heading hidden.
 */
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Page } from '@/components/page/Page';
import { VCOnDemandBottomSheetSingleUseSections } from '@/features/virtualCardManagement/singleUse/VCOnDemandBottomSheetSingleUseSections';
import { useOnMount } from '@/features/vorplaPremium/hooks/useOnMount';

/** The questions about single-use cards. */
export function VcSucFaqView() {
  // Runs on mount, so a re-render doesn't log a second opening.
  useOnMount(() => GAEventCatalog.OnDemand.VirtualCardFaqScreenOpened());
  return (
    <Page>
      <VCOnDemandBottomSheetSingleUseSections hideHeading />
    </Page>
  );
}
