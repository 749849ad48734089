/*
 * Draws a card with a label on the left and the amount as a button on the right, which leads to
 * the `VorplaSpend` screen. The amount stays in cents until `i18n.formatCents` turns it into text.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { IconWithTextButton } from '@/components/buttons/IconWithTextButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { rewardsStyles } from './rewardsStyles';

/** What can be spent, in cents, and the way to it. */
export function SpendView({ vorplaSpend }: { vorplaSpend: number }) {
  const navigation = useNavigation();
  // The button's title is the bare amount, so its accessibility label repeats the card's label in
  // front of it.
  return (
    <View style={[rewardsStyles.card, styles.row]}>
      <VorplaTextV2 dynamicType="Subhead" style={styles.label}>
        {i18n.t('vorplaRewards.vorplaSpend')}
      </VorplaTextV2>
      <IconWithTextButton
        title={i18n.formatCents(vorplaSpend)}
        titleProps={{ dynamicType: 'Subhead' }}
        icon="chevron-right"
        iconPosition="right"
        iconSize={22}
        style={styles.button}
        accessibilityLabel={`${i18n.t('vorplaRewards.vorplaSpend')}: ${i18n.formatCents(vorplaSpend)}`}
        onPress={() => {
          // Logged before the navigation, so the click is recorded as made on this page.
          GAEventCatalog.BalancePageWithoutRewardFunnel.VorplaSpendBalanceClicked();
          navigation.navigate('VorplaSpend');
        }}
      />
    </View>
  );
}

/**
 * `flex: 1` gives the label the spare width and pushes the button to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.FOUR },
  label: { flex: 1 },
  button: { minHeight: 44 },
});
