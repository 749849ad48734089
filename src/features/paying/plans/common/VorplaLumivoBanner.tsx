/*
 * Draws a Lumivo banner that opens the join screen when pressed. The shopper's cohorts decide
 * which join screen that is, or whether the press does anything. They do not decide whether the
 * banner is drawn: it has no check of its own for that, so the parent must show it to the right
 * shoppers.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo, checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GradientGlyph } from '@/components/icons/GradientGlyph';
import { lightRainbowColors } from '@/components/styles/gradients';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { openJoinScreen } from '../model/planEntryHelpers';
import { planNames } from '../model/planConstants';
import { GradientFrame } from './GradientFrame';
import { PlanBadge } from './PlanLogo';
import { planLooks } from '../model/planLooks';

type Props = {
  containerStyle?: StyleProp<ViewStyle>;
  /** Leaves out the plan's name, which makes the banner less tall. */
  isBannerV2?: boolean;
};

/** For shoppers who may join Lumivo. It leads there by itself. */
export function VorplaLumivoBanner({ containerStyle, isBannerV2 }: Props) {
  const navigation = useNavigation();
  const cohorts = useAppSelector(selectCohorts);
  // Runs on the press, with the cohorts of the latest render.
  const join = () => {
    // Both checks return a pair, and just the second item, whether the shopper may join, matters
    // here.
    const [, mayJoinLumivo] = checkIfUserIsInVorplaLumivo(cohorts);
    const [, mayJoinPremium] = checkIfUserIsPremium(cohorts);
    // Lumivo is the condition and Premium only widens the choice. A shopper who may join both gets
    // "either", and one who may join Lumivo alone gets "lumivo". One who may join Premium alone
    // stays on the page.
    if (mayJoinLumivo) openJoinScreen(navigation, mayJoinPremium ? 'either' : 'lumivo');
  };
  // `containerStyle` comes last, so a parent can replace the bottom margin.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      testID="lumivoBanner"
      onPress={join}
      style={[{ marginBottom: isBannerV2 ? Spacing.EIGTH : Spacing.SIXTEEN }, containerStyle]}
    >
      <GradientFrame colors={lightRainbowColors} fill={planLooks.lumivo.tint} contentStyle={styles.row}>
        <PlanBadge plan="lumivo" size={42} />
        <View style={styles.texts}>
          {isBannerV2 ? null : (
            <VorplaTextV2 dynamicType="Title3" color="primary">
              {planNames.lumivo}
            </VorplaTextV2>
          )}
          <VorplaTextV2 dynamicType="Subhead">{i18n.t('vcContainer.payLumivoBannerText')}</VorplaTextV2>
        </View>
        <GradientGlyph
          name="arrow-forward"
          size={24}
          colors={[lightRainbowColors[0], lightRainbowColors[4]]}
        />
      </GradientFrame>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1 },
});
