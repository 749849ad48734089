/*
 * Combines the collapsible lists of methods into full steps. One view shows both lists and has no
 * button, the other two show a single list with a button to go on. Selection stays with the
 * caller, which passes in the chosen method and gets each press back.
 */
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { StepBody } from '../../common/StepBody';
import {
  type DownChoiceProps,
  DownPaymentMethodCollapsible,
  type ScheduledChoiceProps,
  ScheduledPaymentMethodCollapsible,
} from './Collapsibles';

/**
 * Cards can be folded from two on, scheduled methods from one on, because that list may also offer
 * to choose none. With one of each, the card list stays open and the other can be folded.
 */
export function DefaultPaymentMethodModalView(props: DownChoiceProps & ScheduledChoiceProps) {
  return (
    <StepBody heading={i18n.t('setNewDefaultBottomSheetV2.heading')}>
      <DownPaymentMethodCollapsible {...props} isCollapsible={props.availableDownPayments.length > 1} />
      <ScheduledPaymentMethodCollapsible
        {...props}
        isCollapsible={props.availableScheduledPayments.length > 0}
      />
    </StepBody>
  );
}

type ButtonProps = { isLoading: boolean; isButtonDisabled: boolean; onContinuePress: () => void };

/**
 * While loading, the button isn't marked disabled even if isButtonDisabled is true; isLoading
 * alone then governs it.
 */
function ContinueButton({
  isLoading,
  isButtonDisabled,
  onContinuePress,
  title,
}: ButtonProps & { title?: string }) {
  return (
    <PageButton
      title={title ?? i18n.t('continue')}
      isLoading={isLoading}
      disabled={isButtonDisabled && !isLoading}
      onPress={onContinuePress}
    />
  );
}

/**
 * A caller that passes no isCollapsible gets a list that stays open.
 */
export function DefaultScheduledPaymentMethodView(props: ScheduledChoiceProps & ButtonProps) {
  return (
    <StepBody heading={i18n.t('setNewDefaultBottomSheetV2.singlePaymentMethodTypeHeading')}>
      <ScheduledPaymentMethodCollapsible {...props} />
      <ContinueButton {...props} />
    </StepBody>
  );
}

export type DownPaymentViewProps = DownChoiceProps &
  ButtonProps & {
    /** Inside a confirmation: no heading of its own. */
    isEmbedded?: boolean;
    /** Where going on does more than change the default. */
    continueTitle?: string;
    /**
     * Also decides whether there is a cancel button: without a handler none is drawn.
     */
    onCancelPress?: () => void;
  };

/**
 * The list is hidden while loading, so the choice can't change during a save, but the button stays
 * to show progress.
 */
export function DefaultDownPaymentMethodView({
  isEmbedded,
  continueTitle,
  onCancelPress,
  ...props
}: DownPaymentViewProps) {
  return (
    <StepBody
      heading={isEmbedded ? undefined : i18n.t('setNewDefaultBottomSheetV2.singlePaymentMethodTypeHeading')}
    >
      {props.isLoading ? null : <DownPaymentMethodCollapsible {...props} />}
      <ContinueButton {...props} title={continueTitle} />
      {onCancelPress ? <PageButton kind="quiet" title={i18n.t('cancel')} onPress={onCancelPress} /> : null}
    </StepBody>
  );
}
