import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { PremiumIcon } from '@/components/icons/PremiumIcon';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  isVisible: boolean;
  startEarningPointsPerDollarPaid: number;
  closeButtonPress: () => void;
  joinVorplaPremiumButtonPress: () => void;
};

const TEXTS = 'vorplaRewards.joinVorplaPremiumModal';
const { colors } = theme;

/** Members of the premium plan get points for what they pay. */
export function JoinVorplaPremiumModal({
  isVisible,
  startEarningPointsPerDollarPaid,
  closeButtonPress,
  joinVorplaPremiumButtonPress,
}: Props) {
  const count = startEarningPointsPerDollarPaid === 1 ? 'singlePoint' : 'pluralPoints';
  const title = i18n.t(`${TEXTS}.joinVorplaPremiumBannerTitle.${count}`, { startEarningPointsPerDollarPaid });
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      isTitleHidden
      onClose={closeButtonPress}
      closeColor={colors.card}
      style={styles.sheet}
    >
      <View style={styles.row}>
        <PremiumIcon isVorplaIcon vorplaIconSize="large" />
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Subhead" color="contrast">
            {title}
          </VorplaTextV2>
          <BaseButton
            text={`${i18n.t(`${TEXTS}.joinVorplaPremiumBannerSubtitle`)} →`}
            textProps={{ dynamicType: 'Footnote', fontWeight: 'bold' }}
            color={colors.premiumAction}
            accessibilityLabel={i18n.t(`${TEXTS}.joinVorplaPremiumBannerSubtitle`)}
            onPress={joinVorplaPremiumButtonPress}
            style={styles.join}
          />
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.backgroundDarkPurple },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIXTEEN },
  texts: { flex: 1 },
  join: { alignSelf: 'flex-start', minHeight: 44 },
});
