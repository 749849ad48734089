/*
 * Draws a comparison table whose columns follow from two flags and whose rows come from the
 * store's 'orbixBenefits' topic. Each column name is also the key that looks up the plan's name,
 * its price and its cell in a row, so these must agree. Rows that would say nothing in the chosen
 * columns are dropped first, then each remaining value goes through Cell, which turns it into an
 * icon, a text or a logo.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { openUrl } from '@/core/utils/openUrl';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LinkButton } from '@/components/buttons/LinkButton';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CenteredText } from '@/components/text/CenteredText';
import { BenefitDrawing } from '../benefits/BenefitDrawing';
import { PlanBadge } from '../common/PlanLogo';
import { planNames } from '../model/planConstants';
import { selectPlanTopic } from '../model/planSelectors';
import { planTermsUrl } from '../model/planTexts';
import type { CompareCell } from '../model/types';
import { useMonthlyPrices } from './useMonthlyPrices';

const { colors } = theme;

/**
 * A missing value leaves the cell blank, while 'unchecked' draws an icon with a spoken label, so
 * the two are not the same to the reader.
 */
function Cell({ value }: { value?: CompareCell }) {
  if (!value) return null;
  if (value === 'checked')
    return (
      <MaterialIcon
        name="check"
        size={20}
        color={colors.successAction}
        accessibilityLabel={i18n.t('planBenefits.included')}
      />
    );
  if (value === 'unchecked')
    return (
      <MaterialIcon
        name="remove"
        size={16}
        color={colors.grayIcon}
        accessibilityLabel={i18n.t('planBenefits.notIncluded')}
      />
    );
  // Wraps any other plain text in an object so that one path draws both forms: '4 weeks' becomes a
  // text with no logo. In an object, text and picture can appear together, but a logoUrl displaces
  // the store drawing.
  const { text, hasStoreLogos, logoUrl } =
    typeof value === 'string' ? ({ text: value } as Exclude<CompareCell, string>) : value;
  return (
    <>
      {text ? <CenteredText type="Caption2">{text}</CenteredText> : null}
      {logoUrl ? (
        <Image source={logoUrl} accessibilityLabel="" contentFit="contain" style={styles.logo} />
      ) : null}
      {hasStoreLogos && !logoUrl ? <BenefitDrawing name="store" size={22} /> : null}
    </>
  );
}

/**
 * Both may be true at once; Lumivo then wins.
 */
type Props = { isUserInPremiumPreview: boolean; isUserInVorplaLumivoPreview: boolean };

/** No plan, Orbix, and the larger plan that the shopper may join, side by side. */
export function VerticalPlanCompareView({ isUserInPremiumPreview, isUserInVorplaLumivoPreview }: Props) {
  const prices = useMonthlyPrices();
  // Without the Lumivo column, a row that is 'unchecked' for basic, orbix and premium has nothing
  // to compare and goes. With it, every row stays, since Lumivo may be the plan that has the
  // benefit. A missing cell isn't 'unchecked', so it keeps its row.
  const rows = (useAppSelector((state) => selectPlanTopic(state, 'orbixBenefits')) ?? []).filter(
    (row) =>
      isUserInVorplaLumivoPreview || [row.basic, row.orbix, row.premium].some((cell) => cell !== 'unchecked'),
  );
  // False when neither flag is set, which leaves two columns.
  const larger = isUserInVorplaLumivoPreview ? 'lumivo' : isUserInPremiumPreview && 'premium';
  // A Lumivo preview gives basic, orbix, lumivo. 'basic' is no plan, so it has no entry in
  // planNames or prices and is handled apart in the header.
  const columns = ['basic', 'orbix', ...(larger ? [larger] : [])] as ('basic' | keyof typeof planNames)[];
  const openTerms = () => {
    GAEventCatalog.Orbix.OrbixTermsAndConditionsPressed();
    void openUrl(planTermsUrl());
  };
  // The empty first cell in the header keeps the plan columns above their values. Rows are keyed
  // by title, so titles must differ from one another.
  return (
    <View>
      <CenteredText type="Title3" style={styles.title}>
        {i18n.t('orbix.whyOrbixModal.comparePlansButton')}
      </CenteredText>
      <View style={styles.row}>
        <View style={styles.name} />
        {columns.map((column) => (
          <View key={column} style={styles.cell}>
            {column === 'basic' ? (
              <BenefitDrawing name="bag" size={24} />
            ) : (
              <PlanBadge plan={column} size={24} />
            )}
            <CenteredText type="Footnote" fontWeight="bold">
              {column === 'basic' ? i18n.t('orbix.noPlan') : planNames[column]}
            </CenteredText>
            <CenteredText type="Caption2" color="info">
              {column === 'basic' ? i18n.t('orbix.free') : prices[column]}
            </CenteredText>
          </View>
        ))}
      </View>
      {rows.map((row) => (
        <View key={row.title} style={styles.row}>
          <VorplaTextV2 dynamicType="Caption1" fontWeight="bold" style={styles.name}>
            {row.title}
          </VorplaTextV2>
          {columns.map((column) => (
            <View key={column} style={styles.cell}>
              <Cell value={row[column]} />
            </View>
          ))}
        </View>
      ))}
      <LinkButton title={i18n.t('orbix.terms')} onPress={openTerms} style={styles.terms} />
    </View>
  );
}

/**
 * The name takes 28% of the width and the cells share the rest equally: 24% each for three
 * columns, 36% each for two.
 */
const styles = StyleSheet.create({
  title: { marginBottom: Spacing.SIXTEEN },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: colors.borderLight,
  },
  name: { width: '28%', paddingRight: Spacing.EIGTH, fontSize: 12, letterSpacing: 0 },
  cell: { flex: 1, alignItems: 'center', gap: Spacing.TWO, paddingHorizontal: Spacing.FOUR },
  logo: { width: 46, height: 20 },
  terms: { alignSelf: 'center', marginVertical: Spacing.EIGTH },
});
