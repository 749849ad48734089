import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectShopperId } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { usePrevious } from '@/components/hooks/usePrevious';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { Alert } from '@/components/messages/Alert';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { PERK_STATUS, planNames } from '../../model/planConstants';
import { perkFacts, perkPercent } from '../../model/planHelpers';
import { selectPerk, selectPlanState } from '../../model/planSelectors';
import type { SubscriptionPerk } from '../../model/types';
import { updatePerkRequest } from '../../model/vorplaPremiumSlice';
import { OfferCard } from './OfferCards';

const { colors } = theme;

function Progress({
  perk: { days_reached_text: reached, days_needed_text: needed, status },
}: {
  perk: SubscriptionPerk;
}) {
  if (!reached || !needed) return null;
  const hasFailed = status === PERK_STATUS.FAILED;
  const color = hasFailed ? 'disabled' : 'secondary';
  return (
    <View>
      <View style={styles.track}>
        <View
          testID="perkProgress"
          style={[styles.fill, hasFailed && styles.failed, { width: `${perkPercent(reached, needed)}%` }]}
        />
      </View>
      <View style={styles.ends}>
        {[reached, needed].map((text, index) => (
          <View key={text} style={index > 0 && styles.end}>
            <VorplaTextV2 dynamicType="Title3" color={color}>
              {text.split('\n')[0]}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Caption1" color={color}>
              {text.split('\n')[1]}
            </VorplaTextV2>
          </View>
        ))}
      </View>
    </View>
  );
}

/** Follows a perk from when it was taken until it is missed, or its reward is collected. */
export function PerkProgressCard() {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const perk = useAppSelector(selectPerk);
  const userId = useAppSelector(selectShopperId);
  const { updatingPerk, hasPerkUpdateFailed } = useAppSelector(selectPlanState);
  const [isShown, setIsShown] = useState(true);
  const [hasAsked, setHasAsked] = useState(false);
  const log = (event: 'claimRewardBtnClicked' | 'claimRewardSuccess' | 'claimRewardFailed') =>
    perk && GAEventCatalog.subscriptionPerk[event](planNames.lumivo, ...perkFacts(perk));
  const wasUpdating = usePrevious(updatingPerk);
  useWhenTrue(hasAsked && !!wasUpdating && !updatingPerk, () => {
    log(hasPerkUpdateFailed ? 'claimRewardFailed' : 'claimRewardSuccess');
    if (hasPerkUpdateFailed) return;
    navigate('VorplaSpendHistory', { perk: { value: perk?.value ?? 0 } });
  });
  if (!perk || !isShown || perk.status === PERK_STATUS.AVAILABLE || perk.status === PERK_STATUS.CLAIMED)
    return null;

  const hasFailed = perk.status === PERK_STATUS.FAILED;
  const collect = () => {
    if (!userId) return;
    log('claimRewardBtnClicked');
    setHasAsked(true);
    dispatch(
      updatePerkRequest({ userId, cohort: perk.cohort, status: PERK_STATUS.CLAIMED, type: perk.type }),
    );
  };
  return (
    <View>
      <OfferCard
        plan="lumivo"
        picture={<SpendTokenIcon />}
        heading={perk.header}
        text={hasFailed ? i18n.t('perk.missed') : perk.description}
      >
        {hasAsked && hasPerkUpdateFailed ? <Alert color="error" title={i18n.t('perk.notCollected')} /> : null}
        {perk.status === PERK_STATUS.ACHIEVED ? (
          <PageButton title={i18n.t('perk.collect')} isLoading={updatingPerk} onPress={collect} />
        ) : (
          <Progress perk={perk} />
        )}
      </OfferCard>
      {hasFailed ? (
        <BaseButton
          type="icon"
          icon="close"
          iconSize={24}
          onPress={() => setIsShown(false)}
          style={styles.close}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, borderRadius: 3, backgroundColor: colors.dividerV2 },
  fill: { height: 4, borderRadius: 3, backgroundColor: colors.primary },
  failed: { backgroundColor: colors.disableTextV2 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: Spacing.EIGTH },
  end: { alignItems: 'flex-end' },
  close: { position: 'absolute', top: 0, right: 0, minWidth: 44, minHeight: 44 },
});
