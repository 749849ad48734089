/*
 * Lays out the closing sheet of a fulfilled offer: a heading, a row of progress icons, the waiting
 * time and a card with the store and the rate. It holds no state and does no navigation;
 * visibility, the card's values and both ways out come from the caller. The close handler serves
 * the sheet itself as well as the Done button, while the pending rewards have a handler of their
 * own.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ViewHeading } from '@/components/layout/ViewHeading';

/** How many days it takes until an earned spend is added. */
export const REWARD_DAYS_RANGE = '2-4';

type Props = {
  isVisible: boolean;
  /** Both as they are to be shown. */
  store: string;
  /**
   * Printed unchanged in its row, so a percent sign has to be in it already, as in "5%".
   */
  spendBackRate: string;
  onModalClose: () => void;
  /**
   * Pressing this button doesn't call `onModalClose` too; a caller that wants the sheet gone has
   * to see to it here.
   */
  onViewPendingSpendsPressed: () => void;
};

/** The shopper has done their part of an offer, and the reward is on its way. */
export function OfferFulfilledModal({
  isVisible,
  store,
  spendBackRate,
  onModalClose,
  onViewPendingSpendsPressed,
}: Props) {
  const title = i18n.t('earnOfferFulfilledModal.allSet');
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      isTitleHidden
      onClose={onModalClose}
      foot={
        <>
          <PageButton
            kind="secondary"
            title={i18n.t('earnOfferFulfilledModal.viewPendingSpends')}
            onPress={onViewPendingSpendsPressed}
          />
          <PageButton title={i18n.t('done')} onPress={onModalClose} />
        </>
      }
    >
      <ViewHeading title={title} text={i18n.t('earnOfferFulfilledModal.notifyWhenSpendAdded')} />
      <ProgressSteps />
      <View>
        <VorplaTextV2 dynamicType="Subhead" fontWeight="medium" style={styles.centred}>
          {i18n.t('earnOfferFulfilledModal.spendOnItsWay')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" style={styles.centred}>
          {i18n.t('earnOfferFulfilledModal.rewardTime')}{' '}
          <VorplaTextV2 dynamicType="Body" color="success">
            {i18n.t('earnOfferFulfilledModal.rewardTimeDays.other', { days: REWARD_DAYS_RANGE })}
          </VorplaTextV2>
        </VorplaTextV2>
      </View>
      <Card hasBorder shadow="none">
        <Row title={i18n.t('earnOfferFulfilledModal.store')} value={store} />
        <Row title={i18n.t('earnOfferFulfilledModal.spendBackRate')} value={spendBackRate} />
      </Card>
    </Sheet>
  );
}

/** Claimed and bought; the reward is still to come. */
const steps = [
  { icon: 'local-offer', isDone: true },
  { icon: 'shopping-bag', isDone: true },
  { icon: 'redeem', isDone: false },
] as const;

/**
 * Draws a line in front of each icon but the first, and colours it by the step it leads to. With
 * done, done and not done, the first line takes the done colour and the second stays pale.
 */
function ProgressSteps() {
  return (
    <View aria-hidden style={styles.steps}>
      {steps.map(({ icon, isDone }, index) => (
        <Fragment key={icon}>
          {index > 0 && <View style={[styles.line, isDone && styles.done]} />}
          <VorplaIcon
            icon={icon}
            variant={isDone ? 'filled' : 'outlined'}
            color={isDone ? 'success' : 'secondary'}
          />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * `line` stretches to fill the room between the icons. `done` follows it in the style array, so
 * its background wins.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  steps: { height: 96, flexDirection: 'row', alignItems: 'center', paddingHorizontal: Spacing.TWENTYFOUR },
  line: { flex: 1, height: 3, backgroundColor: theme.colors.borderLight },
  done: { backgroundColor: theme.colors.successAction },
});
