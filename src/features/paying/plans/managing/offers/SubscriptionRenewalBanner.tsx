import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { BenefitDrawing } from '../../benefits/BenefitDrawing';
import { planDate } from '../../model/planTexts';
import type { Membership } from '../useMembership';

const { colors } = theme;
const looks = {
  lumivo: {
    surface: colors.backgroundCreamWhite,
    box: colors.apricotTransparent60,
    picture: 'lumivo',
    line: 'subscriptionRenewalBanner.subHeadingLumivo',
  },
  orbix: {
    surface: colors.lightGreenBackground,
    box: colors.orbixBlue20,
    picture: 'lumivo',
    line: 'subscriptionRenewalBanner.subHeadingOrbix',
  },
  premium: {
    surface: colors.actionLightNonTransparent,
    box: colors.actionLightBackground,
    picture: 'premium',
    line: 'subscriptionRenewalBanner.subHeadingPremium',
  },
} as const;

type Props = {
  subscriptionType: string;
  date: string;
  amount: string;
  percentage: string;
};

/** The next renewal costs less. */
export function SubscriptionRenewalBanner({ subscriptionType: kind, date, amount, percentage }: Props) {
  const look = looks[kind === 'lumivo' || kind === 'orbix' ? kind : 'premium'];
  return (
    <View style={[styles.row, { backgroundColor: look.surface }]}>
      <View style={[styles.box, { backgroundColor: look.box }]}>
        <BenefitDrawing name="tag" size={25} mode={look.picture} />
      </View>
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Body" fontWeight="medium">
          {i18n.t('subscriptionRenewalBanner.heading', { percentage: i18n.formatPercent(percentage) })}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body">{i18n.t(look.line, { date, amount })}</VorplaTextV2>
      </View>
    </View>
  );
}

/** The banner, for a member who has claimed the offer. */
export function ClaimedOfferBanner({
  membership: { kind, offer, subscription },
}: {
  membership: Membership;
}) {
  if (!offer?.Accepted || !subscription) return null;
  return (
    <SubscriptionRenewalBanner
      subscriptionType={kind}
      percentage={offer.Offer.Name}
      date={planDate(subscription.RenewalDate)}
      amount={i18n.formatCents(offer.RenewAmount)}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: 8, overflow: 'hidden' },
  box: {
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 48,
    borderBottomRightRadius: 48,
  },
  texts: { flex: 1, gap: Spacing.TWO, padding: 12 },
});
