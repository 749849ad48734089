import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { rewardsStyles } from './rewardsStyles';

type Props = { bonusPoints: number; setDefaultAccountButtonPress: () => void };

const TEXTS = 'vorplaRewards.earnBonusPointsView';

/** Points for paying from a bank account by default. */
export function EarnBonusPointsView({ bonusPoints, setDefaultAccountButtonPress }: Props) {
  return (
    <View style={rewardsStyles.card}>
      <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
        {i18n.t(`${TEXTS}.earnBonusPoints`)}
      </VorplaTextV2>
      <View style={styles.row}>
        <VorplaTextV2 dynamicType="Title2" color="primary">
          {`+${bonusPoints}`}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Footnote" style={styles.text}>
          {i18n.t(`${TEXTS}.setBankAccountAsDefaultForScheduledPayments`)}
        </VorplaTextV2>
        <BaseButton
          type="icon"
          icon="chevron-right"
          iconSize={22}
          color={theme.colors.gradientLeftPurple}
          accessibilityLabel={i18n.t(`${TEXTS}.earnBonusPointsViewRightArrow`)}
          onPress={setDefaultAccountButtonPress}
          style={styles.arrow}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIXTEEN },
  text: { flex: 1 },
  arrow: { width: 44, height: 44 },
});
