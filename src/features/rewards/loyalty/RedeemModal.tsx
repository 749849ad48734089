import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  /** In units, not cents. */
  rewardAmount: number;
  redeemNowButtonPress: () => void;
  laterButtonPress: () => void;
};

const SPACE = '\u00A0';

/** The question before points become spend balance. */
export function RedeemModal({ rewardAmount, redeemNowButtonPress, laterButtonPress }: Props) {
  const amount = i18n.toCurrency(rewardAmount, { strip_insignificant_zeros: true });
  const around = (before: string, after: string) => [before, amount, after].join(SPACE);
  return (
    <View fsClass="fs-unmask" style={styles.card}>
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Body" fontWeight="bold" accessibilityRole="header" style={styles.text}>
          {around(
            i18n.t('vorplaRewards.redeemModalTitle.redeem'),
            i18n.t('vorplaRewards.redeemModalTitle.vorplaSpend'),
          )}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Footnote" style={styles.text}>
          {around(
            i18n.t('vorplaRewards.redeemModalSubtitle.redeemingWillAdd'),
            i18n.t('vorplaRewards.redeemModalSubtitle.toYourVorplaSpendBalance'),
          )}
        </VorplaTextV2>
      </View>
      <BaseButton
        text={i18n.t('vorplaRewards.redeemModalRedeemNow')}
        textStyle={styles.now}
        onPress={redeemNowButtonPress}
        style={styles.button}
      />
      <BaseButton
        text={i18n.t('vorplaRewards.redeemModalLater')}
        onPress={laterButtonPress}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: 290,
    maxWidth: '100%',
    borderRadius: 14,
    backgroundColor: theme.colors.backgroundSecondary,
  },
  texts: { gap: Spacing.FOUR, padding: Spacing.SIXTEEN },
  text: { textAlign: 'center' },
  now: { fontWeight: '600' },
  button: {
    minHeight: Spacing.FORTYEIGHT,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.dividerV2,
  },
});
