/*
 * Draws one price as a bordered card, with an optional savings strip on top and optional renewal
 * text and select button below. It keeps no state: the caller decides what appears by what it
 * passes.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

export type PlanCardData = { planName: string; subtitle: string; /** The best value. */ priority: boolean };

/**
 * Leaving out an optional prop removes its part of the card. The current plan is shown without
 * onPlanSelect and so has no button, while the plans on offer come without renewsText.
 */
type Props = { planData: PlanCardData; onPlanSelect?: () => void; savedText?: string; renewsText?: string };

const { colors } = theme;

/** One of premium's prices. */
export function PlanCard({
  planData: { planName, subtitle, priority },
  onPlanSelect,
  savedText,
  renewsText,
}: Props) {
  // Shared by the strip's icon and text. It has to be chosen by the same flag as the strip's
  // background below, or the text could lose its contrast: white goes on the success colour, dark
  // green on the secondary background.
  const color = priority ? colors.whiteText : colors.successActionDark;
  return (
    <View style={styles.card}>
      {savedText ? (
        <View
          style={[
            styles.strip,
            { backgroundColor: priority ? colors.successAction : colors.backgroundSecondary },
          ]}
        >
          <MaterialIcon name="local-offer" size={16} color={color} />
          <VorplaTextV2 dynamicType="Footnote" fontWeight="bold" style={{ color }}>
            {savedText}
          </VorplaTextV2>
        </View>
      ) : null}
      <View style={styles.body}>
        <VorplaTextV2 dynamicType="Headline">{planName}</VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info">
          {subtitle}
        </VorplaTextV2>
        {renewsText ? (
          <VorplaTextV2 dynamicType="Body" color="info">
            {renewsText}
          </VorplaTextV2>
        ) : null}
        {onPlanSelect ? (
          <PageButton
            kind="secondary"
            buttonSize="medium"
            title={i18n.t('changePlan.select')}
            onPress={onPlanSelect}
            containerStyle={styles.button}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * overflow: 'hidden' clips the strip, which runs to the card's edges, to the rounded corners;
 * without it the coloured background would stick out square at the top. The padding sits on the
 * body and not on the card for the same reason, as it would otherwise inset the strip.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.divider,
    overflow: 'hidden',
    marginBottom: Spacing.EIGTH,
  },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.FOUR,
    paddingVertical: 12,
  },
  body: { gap: Spacing.FOUR, padding: Spacing.SIXTEEN },
  button: { marginTop: 12 },
});
