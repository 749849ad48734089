/*
 * Shows a sheet about a tier that was reset, lowered or raised. Each exported modal hands
 * `TierModal` a function from `tierNews` and the matching analytics event. `TierModal` feeds the
 * current tier and summary to that function and renders the heading and lines it returns, while
 * `useLoadStreak` asks for new figures, so the text can change while the sheet is open.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectTierAlert } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import {
  clearSubscriptionAlert,
  postSubscriptionAlertSeenRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { useFreshTier, useLoadStreak, useStreakSummary } from '../useStreak';
import { TierEmblem } from '../TierEmblem';
import { decreaseNews, resetNews, upgradeNews, type TellNews } from './tierNews';

type Props = { onClose: () => void };

export const TierResetModal = (props: Props) => (
  <TierModal {...props} tell={resetNews} event="PaymentStreakResetPointModalSeen" />
);

export const TierLevelDecreaseModal = (props: Props) => (
  <TierModal {...props} tell={decreaseNews} event="PaymentStreakDowngradeModalSeen" />
);

export const TierUpgradeModal = (props: Props) => (
  <TierModal {...props} tell={upgradeNews} event="PaymentStreakUpgradeModalSeen" />
);

/**
 * Expands to the three event names passed above, so a misspelt one fails to compile.
 */
type SeenEvent = `PaymentStreak${'ResetPoint' | 'Downgrade' | 'Upgrade'}ModalSeen`;

/** The alert counts as seen when this opens, whatever is pressed afterwards. */
function TierModal({ tell, event, onClose }: Props & { tell: TellNews; event: SeenEvent }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const alert = useAppSelector(selectTierAlert);
  const [isVisible, setVisible] = useState(true);
  const tier = useFreshTier();
  // The hook sits in the argument list but still runs on each render, as hooks must.
  const { heading, lines, hasEmblem } = tell(tier, useStreakSummary());
  useLoadStreak();

  // An effect event reads the latest `alert` and `event` without making them dependencies.
  // Clearing the alert therefore doesn't run the effect again and report twice.
  const reportSeen = useEffectEvent(() => {
    // The modal can open with no alert in the store. Then there is nothing to mark as seen, but
    // the analytics event is still sent.
    if (alert) {
      dispatch(postSubscriptionAlertSeenRequest(alert.shopper_alert_id));
      dispatch(clearSubscriptionAlert());
    }
    GAEventCatalog.PaymentStreaks[event]();
  });
  useEffect(() => {
    reportSeen();
  }, []);

  // Closing only hides the sheet. The parent's `onClose` is passed as `onModalHide`, so it waits
  // for the sheet to be gone; calling it here could let the parent remove the sheet too early.
  const close = () => setVisible(false);
  function learnMore() {
    close();
    navigation.navigate('PaymentStreakStack', { screen: 'PaymentStreakView' });
  }

  return (
    <Sheet
      testID="tier-modal"
      isVisible={isVisible}
      title={heading}
      isTitleHidden
      onClose={close}
      onModalHide={onClose}
      foot={
        <>
          <PageButton title={i18n.t('learn_more')} onPress={learnMore} />
          <PageButton kind="quiet" title={i18n.t('close')} onPress={close} />
        </>
      }
    >
      {hasEmblem && tier ? <TierEmblem tier={tier} /> : null}
      <VorplaTextV2 dynamicType="Title1" accessibilityRole="header" style={styles.text}>
        {heading}
      </VorplaTextV2>
      {lines.map((line) => (
        <VorplaTextV2 key={line} dynamicType="Subhead" color="info" style={styles.text}>
          {line}
        </VorplaTextV2>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
