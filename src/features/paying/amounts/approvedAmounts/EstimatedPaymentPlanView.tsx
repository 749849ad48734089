/*
 * Draws the instalments of an approved amount as a numbered timeline, with their total below.
 * Position alone decides a row's marker, connecting line and due label, so the list must arrive
 * complete and in order of payment. The view holds no state: it reports that it was opened and
 * leaves the continue button to its caller.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Card } from '@/components/containers/Card';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnMount } from '@/components/hooks/useOnMount';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { Rule } from '@/features/paying/virtualCards/card/Rule';
import type { OpenedFrom } from '../model/types';
import { dueLabelOf } from './approvedAmountHelpers';

/**
 * Shared with the sheet, which adds its visibility and its close callback.
 */
export type EstimatedPlanProps = {
  /** The instalments in cents, first to last. */
  items: number[];
  onContinueClick: () => void;
  openedFrom: OpenedFrom;
};

/**
 * The rows and the total share this wording because each figure is a ceiling: whoever spends less
 * than the approved amount pays back less.
 */
const upTo = (cents: number) => i18n.t('estimatedPaymentPlanView.upTo', { amount: i18n.formatCents(cents) });

/** How an approved amount is paid back, if all of it is spent. */
export function EstimatedPaymentPlanView({ items, onContinueClick, openedFrom }: EstimatedPlanProps) {
  useOnMount(() => GAEventCatalog.VCOnDemand.EstimatePaymentPlanModal.ModalViwed(openedFrom));
  return (
    <>
      <ViewHeading
        title={i18n.t('estimatedPaymentPlanView.title')}
        text={
          items.length === 1
            ? i18n.t('estimatedPaymentPlanView.subtitleInFull')
            : i18n.t('estimatedPaymentPlanView.subtitleV2', { numberOfInstallments: items.length })
        }
      />
      <Card>
        {items.map((cents, index) => {
          // With four instalments the labels run `dueToday`, `dueTwoWeeks`, `dueFourWeeks`,
          // `dueSixWeeks`. With five, the fourth becomes `dueSixWeeksNotFinal` and `dueEightWeeks`
          // follows. A position without a label gives undefined, and the row then shows its amount
          // alone.
          const due = dueLabelOf(index, items.length);
          // Instalments are often equal, so the cents could not tell the rows apart as keys. The
          // index can, and rows without state of their own lose nothing by it.
          return (
            <View key={index} style={styles.row}>
              <View style={styles.line}>
                <View style={[styles.marker, index === 0 ? styles.first : styles.later]}>
                  <VorplaTextV2 dynamicType="Footnote" color={index === 0 ? 'secondary' : 'info'}>
                    {index + 1}
                  </VorplaTextV2>
                </View>
                {index < items.length - 1 && <View style={styles.connector} />}
              </View>
              <View style={styles.texts}>
                <VorplaTextV2 dynamicType="Subhead">{upTo(cents)}</VorplaTextV2>
                {due && (
                  <VorplaTextV2 dynamicType="Caption1" color="info">
                    {i18n.t(`estimatedPaymentPlanView.${due}`)}
                  </VorplaTextV2>
                )}
              </View>
            </View>
          );
        })}
        <Rule />
        <Row
          title={i18n.t('estimatedPaymentPlanView.totalCost')}
          value={upTo(items.reduce((sum, cents) => sum + cents, 0))}
        />
      </Card>
      <PageButton title={i18n.t('continue')} onPress={onContinueClick} />
    </>
  );
}

/**
 * A radius of 13 on a 26 by 26 marker makes a circle. The connector takes the height that is left
 * below it, which the bottom padding of the texts lengthens, so that padding also spaces the
 * timeline.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  line: { alignItems: 'center' },
  marker: { width: 26, height: 26, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  first: { borderWidth: 1, borderColor: theme.colors.primary },
  later: { backgroundColor: theme.colors.disableBackground },
  connector: { flex: 1, width: 1, backgroundColor: theme.colors.dividerV2 },
  texts: { flex: 1, paddingTop: Spacing.TWO, paddingBottom: Spacing.SIXTEEN },
});
