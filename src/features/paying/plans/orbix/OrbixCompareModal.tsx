/*
 * Shows a sheet with two faces: a list of option cards, and a table that replaces it once the
 * compare button is pressed. The offer from useOfferedUpgrade steers both: it is narrowed to one
 * larger plan, which picks the cards, the buttons, the table's columns and the join screen to
 * open. The texts come from the store, and mounting asks for the plans' data, so the list must
 * cope with options that haven't arrived. The face shown is local state that goes one way, so a
 * new mount starts at the list again.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { ModalHost } from '@/components/modals/ModalHost';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CenteredText } from '@/components/text/CenteredText';
import { useOnMount } from '@/components/hooks/useOnMount';
import { PlanBadge } from '../common/PlanLogo';
import { openJoinScreen } from '../model/planEntryHelpers';
import { selectPlanTopic } from '../model/planSelectors';
import type { OrbixPlanOption, PlanKey } from '../model/types';
import { getPremiumPlansRequest } from '../model/vorplaPremiumSlice';
import { useMonthlyPrices } from './useMonthlyPrices';
import { useOfferedUpgrade } from './useOrbixUpgrade';
import { VerticalPlanCompareView } from './VerticalPlanCompareView';

const { colors } = theme;

/**
 * hasRibbon only permits a ribbon: an option without a badge gets none.
 */
type CardProps = { option: OrbixPlanOption; hasRibbon: boolean; onJoin: () => void };

/**
 * One plan's card. The Orbix card has no join button, so onJoin matters only for the larger plan,
 * and a button that isn't for premium takes the Lumivo title.
 */
function OptionCard({
  option: { name, subscriptionType: plan, badge, features, note },
  hasRibbon,
  onJoin,
}: CardProps) {
  // Undefined while this plan's price is unknown; the name then stands without brackets.
  const price = useMonthlyPrices()[plan];
  const isOrbix = plan === 'orbix';
  return (
    <View style={styles.card}>
      {badge && hasRibbon ? (
        <View
          style={[
            styles.ribbon,
            { backgroundColor: isOrbix ? colors.actionLightNonTransparent : colors.primary },
          ]}
        >
          <VorplaTextV2 dynamicType="Footnote" color={isOrbix ? 'secondary' : 'contrast'}>
            {isOrbix ? badge.text : `🔥 ${badge.text}`}
          </VorplaTextV2>
        </View>
      ) : null}
      <View style={styles.line}>
        <PlanBadge plan={plan} size={24} />
        <VorplaTextV2 dynamicType="Subhead" fontWeight="bold">
          {name}
          {price ? <VorplaTextV2 dynamicType="Footnote">{` (${price})`}</VorplaTextV2> : null}
        </VorplaTextV2>
      </View>
      {features.map((feature) => (
        <View key={feature} style={styles.line}>
          <MaterialIcon name="check-circle-outline" size={20} color={colors.successAction} />
          <VorplaTextV2 dynamicType="Body" style={styles.feature}>
            {feature}
          </VorplaTextV2>
        </View>
      ))}
      {note ? (
        <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.note}>
          {note}
        </VorplaTextV2>
      ) : null}
      {isOrbix ? null : (
        <PageButton
          kind="secondary"
          title={i18n.t(
            plan === 'premium' ? 'orbix.whyOrbixModal.joinPremium' : 'orbix.whyOrbixModal.joinLumivo',
          )}
          onPress={onJoin}
        />
      )}
    </View>
  );
}

/**
 * A plan that is neither of the two, or no plan at all, logs nothing. That matters where this
 * function is itself the callback, as the join screen then supplies the argument.
 */
function logJoined(plan?: PlanKey) {
  if (plan === 'premium') GAEventCatalog.Orbix.OrbixCompareModalJoinPremiumSuccess();
  if (plan === 'lumivo') GAEventCatalog.Orbix.OrbixCompareModalJoinLumivoSuccess();
}

/** Explains Orbix, and sets it beside the larger plan that the shopper may join. Mount it while it is shown. */
export function OrbixCompareModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const offered = useOfferedUpgrade();
  const options = useAppSelector((state) => selectPlanTopic(state, 'whyOrbixData'));
  // Asks only whether the topic is there, so an empty table counts as present too.
  const hasTable = useAppSelector((state) => !!selectPlanTopic(state, 'orbixBenefits'));
  const [showsTable, setShowsTable] = useState(false);
  // Runs once for each mount, not each time isVisible turns true, so the event counts showings
  // only if the parent mounts the modal anew.
  useOnMount(() => {
    GAEventCatalog.Orbix.OrbixCompareModalShown();
    dispatch(getPremiumPlansRequest());
  });

  // One card can stand for a joint offer: 'lumivo_premium' becomes 'lumivo', while 'lumivo',
  // 'premium' and undefined stay as they are.
  const larger = offered === 'lumivo_premium' ? 'lumivo' : offered;
  // Asks the parent to close before navigating, and does so even if the offer has gone by the time
  // of the press.
  const join = () => {
    onClose();
    if (!larger) return;
    GAEventCatalog.Orbix[
      larger === 'lumivo' ? 'OrbixJoinLumivoButtonPressed' : 'OrbixJoinPremiumButtonPressed'
    ]();
    // Tests offered, not larger, because larger no longer tells a joint offer from a plain Lumivo
    // one. With 'either' the plan is known only once the shopper has joined, so logJoined takes it
    // from the callback; with a single offer the plan is already known and is passed in.
    if (offered === 'lumivo_premium')
      openJoinScreen(navigation, 'either', { onJoiningSubscriptionSuccess: logJoined });
    else openJoinScreen(navigation, larger, { onJoiningSubscriptionSuccess: () => logJoined(larger) });
  };
  // Serves the Done button. The sheet's own close control and join call onClose directly, without
  // this event.
  const done = () => {
    onClose();
    GAEventCatalog.Orbix.OrbixCompareModalClosed();
  };

  // Keeps the order of the stored options, so the divider follows the Orbix card and leads to the
  // larger plan only if Orbix comes first in the data. With 'lumivo_premium' the Orbix and Lumivo
  // cards remain and premium is dropped; with no offer Orbix stands alone, without ribbon or
  // divider. The compare button needs a larger plan and Done needs its absence, so the two never
  // appear together.
  const list = (
    <>
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
        {i18n.t('orbix.whyOrbixModal.title')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('orbix.whyOrbixModal.subTitle')}
      </VorplaTextV2>
      {options
        ?.filter(({ subscriptionType }) => subscriptionType === 'orbix' || subscriptionType === larger)
        .map((option) => (
          <Fragment key={option.name}>
            <OptionCard option={option} hasRibbon={!!larger} onJoin={join} />
            {larger && option.subscriptionType === 'orbix' ? (
              <>
                <View style={styles.line}>
                  <View style={styles.rule} />
                  <VorplaTextV2 dynamicType="Subhead" color="info">
                    {i18n.t('orbix.whyOrbixModal.or')}
                  </VorplaTextV2>
                  <View style={styles.rule} />
                </View>
                <CenteredText type="Subhead" color="info">
                  {i18n.t(
                    larger === 'lumivo'
                      ? 'orbix.whyOrbixModal.becomeLumivo'
                      : 'orbix.whyOrbixModal.becomePremium',
                  )}
                </CenteredText>
              </>
            ) : null}
          </Fragment>
        ))}
      {larger ? (
        <PageButton
          kind="secondary"
          title={i18n.t('orbix.whyOrbixModal.comparePlansButton')}
          onPress={() => setShowsTable(true)}
        />
      ) : null}
      {!larger && hasTable ? <PageButton title={i18n.t('orbix.whyOrbixModal.done')} onPress={done} /> : null}
    </>
  );

  // Both flags can be true, and the table then prefers Lumivo: 'lumivo_premium' gives true and
  // true, 'lumivo' gives false and true, 'premium' gives true and false.
  return (
    <ModalHost
      isVisible={isVisible}
      onClose={onClose}
      onBackdropPress={null}
      accessibilityLabel={i18n.t('orbix.whyOrbixModal.title')}
    >
      {/* The table begins at its top, however far the list was scrolled. */}
      <SheetFrame
        key={showsTable ? 'table' : 'list'}
        title={i18n.t('orbix.whyOrbixModal.title')}
        isTitleHidden
        onClose={onClose}
      >
        {showsTable ? (
          <VerticalPlanCompareView
            isUserInPremiumPreview={offered !== 'lumivo'}
            isUserInVorplaLumivoPreview={larger === 'lumivo'}
          />
        ) : (
          list
        )}
      </SheetFrame>
    </ModalHost>
  );
}

/**
 * The ribbon is positioned absolutely, so it straddles the card's top border without pushing the
 * content down. The two rules share the width that the word between them leaves.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacing.EIGTH,
    marginTop: Spacing.EIGTH,
    padding: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderLight,
  },
  ribbon: {
    position: 'absolute',
    top: -12,
    right: Spacing.SIXTEEN,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: 3,
    borderRadius: 20,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  feature: { flex: 1 },
  note: { fontStyle: 'italic' },
  rule: { flex: 1, height: 1, backgroundColor: colors.borderLight },
});
