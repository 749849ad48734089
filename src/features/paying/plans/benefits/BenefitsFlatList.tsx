/*
 * Lays out benefits as titled rings in a wrapping grid, for two kinds of member page. Both lists
 * share the ring card and its styles, and differ in where the picture comes from: one goes through
 * BenefitPicture, which can show a supplied image, the other looks up premium's tile drawings
 * itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { CenteredText } from '@/components/text/CenteredText';
import { GradientFrame } from '../common/GradientFrame';
import { planLooks } from '../model/planLooks';
import { selectHasCanadianPlan } from '../model/planSelectors';
import type { AccountBenefit, PlanKind } from '../model/types';
import { BenefitDrawing } from './BenefitDrawing';
import { BenefitPicture, premiumTileDrawings } from './BenefitIcon';

/**
 * The outer diameter. The radius is half of it, 30, and the content is 2 less, 58, which leaves
 * room for the ring's thickness of 1 on both sides.
 */
const RING = 60;

function GradientRingCard({
  mainText,
  subscriptionType,
  children,
}: {
  mainText: string;
  /**
   * Decides the ring's colours and nothing else; the picture inside is the caller's business.
   */
  subscriptionType: PlanKind;
  children: ReactNode;
}) {
  return (
    <View style={styles.cell}>
      <GradientFrame
        colors={planLooks[subscriptionType].ring}
        radius={RING / 2}
        thickness={1}
        fill={theme.colors.backgroundSecondary}
        contentStyle={styles.disc}
      >
        {children}
      </GradientFrame>
      <CenteredText type="Footnote">{mainText}</CenteredText>
    </View>
  );
}

type Props = { benefits: AccountBenefit[]; isLumivo?: boolean; isOrbix?: boolean };

/** Benefits in rings, three to a row. They lead nowhere. */
export function BenefitsFlatList({ benefits, isLumivo, isOrbix }: Props) {
  // Orbix changes only the ring. With isOrbix alone, the ring is Orbix's while the pictures are
  // still chosen and coloured as premium's.
  const plan = isLumivo ? 'lumivo' : 'premium';
  // The index is part of the key because ids alone may repeat or be absent. It suits a list whose
  // cells hold no state.
  return (
    <View style={styles.grid}>
      {benefits.map((benefit, index) => (
        <GradientRingCard
          key={`${benefit.id}-${index}`}
          mainText={benefit.title}
          subscriptionType={isOrbix ? 'orbix' : plan}
        >
          <BenefitPicture benefit={benefit} plan={plan} size={32} />
        </GradientRingCard>
      ))}
    </View>
  );
}

/** The same for premium's tiles, which have titles of their own in Canada. */
export function PremiumBenefitV2View({ benefits }: Pick<Props, 'benefits'>) {
  // The Canadian title is used only if the benefit has one; otherwise the usual title stands in,
  // so a cell isn't left without text.
  const isCanadian = useAppSelector(selectHasCanadianPlan);
  return (
    <Section title={i18n.t('vorplaPremiumAccountView.premiumBenefits')}>
      <View style={[styles.grid, styles.spread]}>
        {benefits.map(({ id, title, caTitle }) => {
          // An id without an entry leaves the ring empty but keeps the title. There are no
          // sparkles to fall back on here, as there are in BenefitPicture.
          const drawing = premiumTileDrawings[id ?? ''];
          // Titles serve as keys, so they must differ within the list. The key stays the usual
          // title even where the Canadian one is shown.
          return (
            <GradientRingCard
              key={title}
              mainText={(isCanadian && caTitle) || title}
              subscriptionType="premium"
            >
              {drawing ? <BenefitDrawing name={drawing} mode="premium" size={32} /> : null}
            </GradientRingCard>
          );
        })}
      </View>
    </Section>
  );
}

/**
 * Three cells of 33.33% come to just under the full width, so a fourth wraps to the next row. The
 * cells carry their own side padding, because a column gap would push the third one down.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.SIXTEEN, marginTop: Spacing.EIGTH },
  spread: { justifyContent: 'space-around' },
  cell: { width: '33.33%', alignItems: 'center', gap: Spacing.EIGTH, paddingHorizontal: Spacing.FOUR },
  disc: { width: RING - 2, height: RING - 2, alignItems: 'center', justifyContent: 'center' },
});
