/*
 * Explains the single-use and the multi-use card in three steps each, with a button that leads on.
 * Both views choose their heading by whether a store is known; the single-use one also varies its
 * wording for Canada and links to the help centre. The translation keys are put together from
 * parts, so each combination needs its text, and a search for a full key may not lead here.
 */
import { useVCCanadaFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Card } from '@/components/containers/Card';
import { ColoredQuestionIcon } from '@/components/icons/ColoredQuestionIcon';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { NumberedSteps } from '../common/NumberedSteps';
import { showGroupsInHelpCenterZendesk } from '@/features/shopper/support/model/helpCenter';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { SINGLE_USE_CARD_HELP_GROUP } from '../model/explainerConstants';

/**
 * An empty `merchantName` is allowed and means that no particular store is concerned.
 */
type Props = { merchantName: string; onContinuePressed: () => void };

export function SingleUseCardLearnMoreView({ merchantName, onContinuePressed }: Props) {
  const profile = useAppSelector(selectProfile);
  // In Canada the card serves until it is empty.
  const variant = useVCCanadaFeature() ? 'NonReloadable' : '';
  // In Canada with a store, the key ends in `headingNonReloadable`. Elsewhere without a store, it
  // ends in `nonMerchantSpecificHeading`.
  const heading = merchantName ? 'heading' : 'nonMerchantSpecificHeading';
  const openHelp = () => showGroupsInHelpCenterZendesk(profile, [SINGLE_USE_CARD_HELP_GROUP]);
  // Only the second and third points have a variant. In Canada they come from
  // `stepsNonReloadable`, while the first stays under `steps` for everyone.
  return (
    <>
      <ViewHeading title={i18n.t(`createSingleUseCardLearnMore.${heading}${variant}`, { merchantName })} />
      <NumberedSteps
        steps={[
          i18n.t('createSingleUseCardLearnMore.steps.point1'),
          i18n.t(`createSingleUseCardLearnMore.steps${variant}.point2`),
          i18n.t(`createSingleUseCardLearnMore.steps${variant}.point3`),
        ]}
      />
      <Card>
        <Row
          left={<ColoredQuestionIcon />}
          title={i18n.t('createSingleUseCardLearnMore.haveMoreQuestion')}
          subtitle={i18n.t('createSingleUseCardLearnMore.viewFAQ')}
          onPress={openHelp}
        />
      </Card>
      <PageButton title={i18n.t('createSingleUseCardLearnMore.button')} onPress={onContinuePressed} />
    </>
  );
}

/**
 * The Canadian flag is not read here, so the wording depends on the store's name alone.
 */
export function MultiUseCardLearnMoreView({ merchantName, onContinuePressed }: Props) {
  const heading = merchantName ? 'heading' : 'nonMerchantSpecificHeading';
  // `as const` keeps the numbers as the literals 1, 2 and 3, so the built keys are typed as three
  // exact ones and not as a point with any number.
  return (
    <>
      <ViewHeading title={i18n.t(`createMultiUseCardLearnMore.${heading}`, { merchantName })} />
      <NumberedSteps
        steps={([1, 2, 3] as const).map((n) => i18n.t(`createMultiUseCardLearnMore.steps.point${n}`))}
      />
      <PageButton title={i18n.t('createMultiUseCardLearnMore.button')} onPress={onContinuePressed} />
    </>
  );
}
