/*
 * Shows a sheet that explains paying in four and paying in one on two tabbed pages. The caller
 * owns visibility and gets separate callbacks for closing and for the button at the foot. The
 * pages' wording comes from remote JSON, which the helpers turn into blocks for ContentBlocks,
 * while titles come from the translations. Each page stacks an optional heading, the plan's
 * picture and its blocks.
 */
import { isCurrentStage, Stage } from '@/core/config/stage';
import { i18n } from '@/core/i18n/i18n';
import { useRemoteJson } from '@/core/utils/useRemoteJson';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { useDisclosureConsentMode } from '@/features/paying/cardTab/model/useDisclosureConsentMode';
import { ContentBlocks } from './ContentBlocks';
import { type ContentBlock, payInFourBlocks, payInOneBlocks } from './planContentHelpers';
import { PlanPicture } from './PlanPicture';
import { Tabbar } from './Tabbar';

/**
 * With hideTitles the headings inside the pages go; the sheet's title and the tab titles stay.
 */
type Props = { isVisible: boolean; onClose: () => void; onDone: () => void; hideTitles?: boolean };

/** Explains the card's two plans, in the service's own words. */
export function PayInFullBottomSheet({ isVisible, onClose, onDone, hideTitles }: Props) {
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('vcPaymentPlanView.bottomSheet.title')}
      onClose={onClose}
      foot={<PageButton title={i18n.t('vcPaymentPlanView.bottomSheet.done')} onPress={onDone} />}
    >
      <PlanTabs hideTitles={hideTitles} />
    </Sheet>
  );
}

function PlanTabs({ hideTitles }: Pick<Props, 'hideTitles'>) {
  // The stage picks the document: payInFourModalContent in production,
  // payInFourModalStagingContent on any other stage, and likewise for pay in one.
  const content = isCurrentStage(Stage.PRODUCTION) ? 'Content' : 'StagingContent';
  const payInFour = useRemoteJson(`payInFourModal${content}`);
  const payInOne = useRemoteJson(`payInOneModal${content}`);
  // Requested even when consent isn't needed, since a hook can't be called conditionally;
  // needsConsent decides further down whether the steps are used.
  const consentSteps = useRemoteJson('howPI4Works');
  const needsConsent = useDisclosureConsentMode();

  // Both pages share this layout. Content that isn't an array yields no blocks, so the heading and
  // picture can stand alone.
  const page = (title: string, payments: 1 | 4, blocks: ContentBlock[]) => (
    <>
      {!hideTitles && <ViewHeading title={title} />}
      <PlanPicture payments={payments} />
      <ContentBlocks blocks={blocks} />
    </>
  );

  // A falsy needsConsent is handed on in place of the steps, and the pay-in-four paragraphs then
  // keep their own body text.
  return (
    <Tabbar
      tabRoutes={[
        {
          key: 'pay-in-four',
          title: i18n.t('vcPaymentPlanView.bottomSheet.payInFourTabTitle'),
          component: page(
            i18n.t('vcPaymentPlanView.bottomSheet.payInFourTabContentTitle'),
            4,
            payInFourBlocks(payInFour, needsConsent && consentSteps),
          ),
        },
        {
          key: 'pay-in-one',
          title: i18n.t('vcPaymentPlanView.bottomSheet.payInOneTabContentTitle'),
          component: page(
            i18n.t('vcPaymentPlanView.bottomSheet.payInOneTabTitle'),
            1,
            payInOneBlocks(payInOne),
          ),
        },
      ]}
    />
  );
}
