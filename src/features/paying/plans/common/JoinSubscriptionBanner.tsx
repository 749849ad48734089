/*
 * Draws a pressable banner that invites the shopper to join a plan, and reports that it was shown.
 * The subscription type and the shopper's country pick one pair of texts, and that pair also
 * decides between the Premium and the Lumivo look. Texts from the store come before the built-in
 * ones. Where a press leads is left to the parent's `onPress`.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnMount } from '@/components/hooks/useOnMount';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { selectPlanTopic } from '../model/planSelectors';
import { GradientFrame } from './GradientFrame';
import { PlanBadge } from './PlanLogo';
import { planLooks, reversed } from '../model/planLooks';

/** Title and subtitle, where the service's staff have set none. */
const ownTexts = {
  premium: ['joinSubscriptionBanner.premium.title', 'joinSubscriptionBanner.premium.subTitle'],
  lumivo: ['joinSubscriptionBanner.lumivo.title', 'joinSubscriptionBanner.lumivo.subTitle'],
  lumivoCA: ['joinSubscriptionBanner.lumivoCA.title', 'joinSubscriptionBanner.lumivoCA.subTitle'],
  lumivoAndPremium: [
    'joinSubscriptionBanner.lumivoAndPremium.title',
    'joinSubscriptionBanner.lumivoAndPremium.subtitle',
  ],
} satisfies Record<string, TextKey[]>;

/**
 * The country counts for plain Lumivo alone: "lumivo_premium" gives `lumivoAndPremium` in Canada
 * as well. A type that is not known here ends as `lumivo`, so there is a pair for every string.
 */
function pairOf(subscriptionType: string, isCanadian: boolean): keyof typeof ownTexts {
  if (subscriptionType === 'premium') return 'premium';
  if (subscriptionType === 'lumivo_premium') return 'lumivoAndPremium';
  return subscriptionType === 'lumivo' && isCanadian ? 'lumivoCA' : 'lumivo';
}

type Props = {
  /** "premium", "lumivo" or "lumivo_premium". */
  subscriptionType: string;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export function JoinSubscriptionBanner({ subscriptionType, onPress, containerStyle }: Props) {
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const isCanadian = useAppSelector((state) => selectProfile(state)?.country_code === 'CA');
  const pair = pairOf(subscriptionType, isCanadian);
  // May be undefined, and so may either of its lines. Each line falls back by itself, so a
  // configured title can stand above the built-in subtitle. An empty string counts as set, because
  // `??` replaces just null and undefined.
  const texts = useAppSelector((state) => selectPlanTopic(state, 'joinSuscriptionBannerTexts'))?.[pair];
  // Reporting on mount keeps later renders, such as one caused by new texts from the store, from
  // counting as another showing.
  useOnMount(() => {
    const isAppToApp = currentPage === 'PreAuthVirtualCardSpendingScreen';
    // The virtual card spending page reports a flow of its own and the page name `AppToApp`.
    // Elsewhere the flow is `od_shopping` and the page keeps its real name.
    const [flow, page] = isAppToApp ? ['amazon_app_to_app_pr', 'AppToApp'] : ['od_shopping', currentPage];
    GAEventCatalog.OnDemand.JoinSubscriptionBannerShow(currentTab, flow, page, 'join_subscript_banner');
  });
  // The joint offer `lumivoAndPremium` is not Premium here, so it wears Lumivo's ring and badge,
  // as `lumivoCA` does.
  const isPremium = pair === 'premium';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.banner, containerStyle]}
    >
      <GradientFrame
        colors={isPremium ? reversed(theme.colors.premiumBannerGradient) : planLooks.lumivo.ring}
        radius={10}
        thickness={2}
        contentStyle={styles.row}
      >
        <PlanBadge plan={isPremium ? 'premium' : 'lumivo'} size={32} />
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Subhead">{texts?.title ?? i18n.t(ownTexts[pair][0])}</VorplaTextV2>
          <VorplaTextV2 dynamicType="Caption1" color="info">
            {texts?.subTitle ?? i18n.t(ownTexts[pair][1])}
          </VorplaTextV2>
        </View>
        <MaterialIcon name="chevron-right" size={24} color={theme.colors.primary} />
      </GradientFrame>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  banner: { alignSelf: 'stretch', marginBottom: Spacing.TWENTYFOUR },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1 },
});
