import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { PremiumIcon } from '@/components/icons/PremiumIcon';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  startEarningPointsPerDollarPaid: number;
  closeButtonPress: () => void;
  joinVorplaPremiumButtonPress: () => void;
};

const TEXTS = 'vorplaRewards.joinVorplaPremiumModal';
const { colors } = theme;

/** Members of the premium plan get points for what they pay. */
export function JoinVorplaPremiumModal({
  startEarningPointsPerDollarPaid,
  closeButtonPress,
  joinVorplaPremiumButtonPress,
}: Props) {
  const count = startEarningPointsPerDollarPaid === 1 ? 'singlePoint' : 'pluralPoints';
  return (
    <View style={styles.panel}>
      <BaseButton
        type="icon"
        icon="close"
        iconSize={24}
        color={colors.card}
        accessibilityLabel={i18n.t(`${TEXTS}.xImageToCloseModal`)}
        onPress={closeButtonPress}
        style={styles.close}
      />
      <View style={styles.row}>
        <PremiumIcon isVorplaIcon vorplaIconSize="large" />
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Subhead" color="contrast">
            {i18n.t(`${TEXTS}.joinVorplaPremiumBannerTitle.${count}`, { startEarningPointsPerDollarPaid })}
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
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    padding: GUTTER,
    paddingBottom: GUTTER * 2,
    backgroundColor: colors.backgroundDarkPurple,
  },
  close: { alignSelf: 'flex-end', width: 44, height: 44 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIXTEEN },
  texts: { flex: 1 },
  join: { alignSelf: 'flex-start', minHeight: 44 },
});
