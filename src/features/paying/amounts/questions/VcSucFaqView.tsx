/*
 * Shows the single-use card's questions as a page, reusing sections shared with a bottom sheet but
 * without their heading, and records the opening when it mounts.
 */
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Page } from '@/components/page/Page';
import { useOnMount } from '@/components/hooks/useOnMount';
import { VCOnDemandBottomSheetSingleUseSections } from '@/features/paying/virtualCards/singleUse/VCOnDemandBottomSheetSingleUseSections';

/** The questions about single-use cards. */
export function VcSucFaqView() {
  useOnMount(() => GAEventCatalog.OnDemand.VirtualCardFaqScreenOpened());
  return (
    <Page>
      <VCOnDemandBottomSheetSingleUseSections hideHeading />
    </Page>
  );
}
