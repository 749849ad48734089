/*
 * Lists the facts of a reward under a heading and ends with a disclaimer whose middle part is a
 * link to the spend screen. The facts are prepared as pairs of label and finished text, so one
 * loop draws them all. Following the link closes the surrounding sheet first and navigates
 * afterwards.
 */
import { StyleSheet, View } from 'react-native';
import { runAfterInteractions } from '@/platform/interactions';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { Divider } from '@/components/modals/Divider';
import { CenteredText } from '@/components/text/CenteredText';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { NavigationService } from '@/navigation/routes/service';
import type { Order } from '../../model/types';
import { formatOrderDate } from '../orderDate';

/**
 * An order may have no award; this type rules that out, so the caller has to check before showing
 * the sheet.
 */
export type SpendBackAward = NonNullable<Order['vorpla_back_award']>;

type SpendBackAwardBottomSheetContentProps = { onClose: () => void; content: SpendBackAward };

/** What a reward for an order is: how much, why and since when. */
export function SpendBackAwardBottomSheetContent({
  onClose,
  content,
}: SpendBackAwardBottomSheetContentProps) {
  // The order matters: the sheet is asked to close, and the navigation waits until running
  // interactions are done, so the two transitions don't compete.
  const openSpend = () => {
    onClose();
    runAfterInteractions(() => NavigationService.navigate({ routeName: 'VorplaSpend' }));
  };
  // The first item is a translation key, translated only when drawn, and it also serves as the
  // React key, so no label may occur twice. The second is text that is ready to show.
  const facts: [TextKey, string][] = [
    ['spendBackAwardBottomSheet.amount', i18n.formatCents(content.amount_awarded_in_cents)],
    ['spendBackAwardBottomSheet.description', i18n.t('spendBackAwardBottomSheet.reason')],
    ['spendBackAwardBottomSheet.date', formatOrderDate(content.processed_at)],
  ];
  // The code puts a space between the disclaimer's first part and the link, but none after the
  // link; the third part's translation has to bring its own.
  return (
    <>
      <CenteredText type="Headline" accessibilityRole="header">
        {i18n.t('spendBackAwardBottomSheet.title')}
      </CenteredText>
      {facts.map(([label, value]) => (
        <View key={label}>
          <VorplaTextV2 dynamicType="Headline">{i18n.t(label)}</VorplaTextV2>
          <VorplaTextV2 dynamicType="Body">{value}</VorplaTextV2>
        </View>
      ))}
      <Divider style={styles.divider} />
      <VorplaTextV2 dynamicType="Caption1" color="info">
        {`${i18n.t('spendBackAwardBottomSheet.disclaimer.part1')} `}
        <VorplaTextV2
          dynamicType="Caption1"
          color="secondary"
          accessibilityRole="link"
          onPress={openSpend}
          style={styles.link}
        >
          {i18n.t('spendBackAwardBottomSheet.disclaimer.part2')}
        </VorplaTextV2>
        {i18n.t('spendBackAwardBottomSheet.disclaimer.part3')}
      </VorplaTextV2>
    </>
  );
}

const styles = StyleSheet.create({
  divider: { marginVertical: 0 },
  link: { textDecorationLine: 'underline' },
});
