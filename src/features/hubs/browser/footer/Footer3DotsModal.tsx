import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import {
  getSeenMerchantSpendingPowerTooltip,
  setSeenMerchantSpendingPowerTooltip,
} from '@/core/storage/appStorage';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserInToolTipTestCohort } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { BaseButton } from '@/components/buttons/BaseButton';
import { CircularProcessIndicatorIcon } from '@/components/icons/CircularProcessIndicatorIcon';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { Divider } from '@/components/modals/Divider';
import { ModalHost } from '@/components/modals/ModalHost';
import { GUTTER, useFrameLeft } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { VorplaTooltip } from '@/components/tooltip/VorplaTooltip';
import { caculateAvailableSpendingPowerLimitPercentageByMerchant } from '@/features/paying/spendingPower/model/spendingPowerHelpers';
import type { MerchantSpendingPower } from '@/features/paying/spendingPower/model/types';
import {
  selectIsMerchantPowerSeen,
  selectUnderwriting,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { isVCDeclined } from '@/features/paying/cardTab/model/cardDecisionRules';

type Props = {
  isVisible: boolean;
  isFavorite: boolean;
  hasActiveOffer: boolean;
  merchantLimit: MerchantSpendingPower | null;
  isMerchantSpendingPowerFeatureEnable: boolean;
  /**
   * Shows the row of the spending power even without a limit for this store, and hides "Save to favourites".
   * The browser always passes false.
   */
  shouldShowCreditLimit: boolean;
  showPaymentPlans: boolean;
  /** How far above the screen's lower edge the menu ends. */
  marginBottom: number;
  onClose: () => void;
  onShowMerchantSpendingPower: () => void;
  onShowActiveOffer: () => void;
  onShowPaymentPlans: () => void;
  onFavorite: () => void;
};

/** What the browser's foot offers besides paying. */
export function Footer3DotsModal({ isVisible, marginBottom, onClose, ...menu }: Props) {
  const marginRight = useFrameLeft() + Spacing.EIGTH;
  return (
    <ModalHost
      isVisible={isVisible}
      position="center"
      avoidKeyboard
      backdropOpacity={0.2}
      onClose={onClose}
      accessibilityLabel={i18n.t('webView.menu')}
      style={[styles.box, { marginBottom, marginRight }]}
    >
      <Menu {...menu} />
    </ModalHost>
  );
}

function Menu(menu: Omit<Props, 'isVisible' | 'marginBottom' | 'onClose'>) {
  const { merchantLimit, shouldShowCreditLimit, isMerchantSpendingPowerFeatureEnable: hasPower } = menu;
  const isDeclined = useAppSelector((state) => isVCDeclined(selectUnderwriting(state)));
  const { isFavorite, onFavorite } = menu;
  return (
    <View fsClass="fs-unmask">
      {hasPower && (merchantLimit || shouldShowCreditLimit) && !isDeclined ? (
        <>
          <PowerRow limit={merchantLimit} onPress={menu.onShowMerchantSpendingPower} />
          {shouldShowCreditLimit ? null : <Divider style={styles.divider} />}
        </>
      ) : null}
      {menu.hasActiveOffer ? (
        <>
          <MenuRow
            picture={<VorplaIcon iconType="MaterialCommunityIcons" icon="tag-outline" color="secondary" />}
            title={i18n.t('webView.viewDeal')}
            onPress={menu.onShowActiveOffer}
          />
          <Divider style={styles.divider} />
        </>
      ) : null}
      {menu.showPaymentPlans ? (
        <>
          <MenuRow
            picture={<MaterialIcon name="payments" size={24} color={theme.colors.action} />}
            title={i18n.t('webView.paymentPlans')}
            onPress={menu.onShowPaymentPlans}
          />
          <Divider style={styles.divider} />
        </>
      ) : null}
      {shouldShowCreditLimit ? null : (
        <View style={styles.row}>
          <BaseButton
            type="icon"
            icon={isFavorite ? 'favorite' : 'favorite-border'}
            iconSize={24}
            color={isFavorite ? theme.colors.action : theme.colors.disableAction}
            accessibilityLabel={SAVE}
            onPress={onFavorite}
            style={styles.picture}
          />
          {/* The heart beside it is the control; its row only gives fingers more room. */}
          <Pressable accessible={false} focusable={false} onPress={onFavorite} style={styles.beside}>
            <VorplaTextV2 dynamicType="Callout">{i18n.t('webView.saveToFavorite')}</VorplaTextV2>
          </Pressable>
        </View>
      )}
    </View>
  );
}

const SAVE = 'Save to Favorite';

type RowProps = { picture: ReactNode; title: string; onPress: () => void };

function MenuRow({ picture, title, onPress }: RowProps) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.picture}>{picture}</View>
      <View style={styles.beside}>
        <VorplaTextV2 dynamicType="Callout">{title}</VorplaTextV2>
      </View>
    </Pressable>
  );
}

/** With nothing left, a sliver of the ring still shows its colour. */
const ringOf = (limit: MerchantSpendingPower | null): number | undefined =>
  limit ? caculateAvailableSpendingPowerLimitPercentageByMerchant(limit) || 1 : undefined;

function PowerRow({ limit, onPress }: { limit: MerchantSpendingPower | null; onPress: () => void }) {
  const ring = useRef<View>(null);
  const isExplained = useTooltipOnce(limit?.decline_code === '');
  return (
    <View style={styles.above}>
      <MenuRow
        picture={
          <View ref={ring} collapsable={false}>
            <CircularProcessIndicatorIcon
              icon="bolt"
              iconSize="small"
              clockwise={false}
              value={ringOf(limit)}
            />
          </View>
        }
        title={i18n.t('spendingPower')}
        onPress={onPress}
      />
      {isExplained ? (
        <VorplaTooltip
          targetRef={ring}
          getAbsolutePosition={false}
          duration={null}
          content={i18n.t('merchantSpendingPower.tooltip')}
        />
      ) : null}
    </View>
  );
}

/** True from the first time that the shopper may be told, until the menu is closed. */
function useTooltipOnce(canExplain: boolean): boolean {
  const isTester = useAppSelector((state) => checkIfUserInToolTipTestCohort(selectCohorts(state)));
  const isSeen = useAppSelector(selectIsMerchantPowerSeen);
  const [isShown, setShown] = useState(false);
  const mayShow = isTester && canExplain;
  const show = useEffectEvent(() => {
    setShown(true);
    setSeenMerchantSpendingPowerTooltip('yes').catch(captureException);
  });
  useEffect(() => {
    if (!mayShow) return undefined;
    let isHere = true;
    getSeenMerchantSpendingPowerTooltip()
      .then((seen) => {
        if (isHere && seen !== 'yes') show();
      })
      .catch(captureException);
    return () => {
      isHere = false;
    };
  }, [mayShow, isSeen]);
  return isShown;
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-end',
    marginTop: 'auto',
    minWidth: 220,
    marginLeft: GUTTER,
    paddingVertical: Spacing.FOUR,
    borderRadius: 12,
    backgroundColor: theme.colors.card,
    boxShadow: '0px 3px 12px rgba(0, 0, 0, 0.25)',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: Spacing.EIGTH,
  },
  picture: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  beside: {
    flexShrink: 1,
    flexGrow: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingRight: Spacing.EIGTH,
  },
  above: { zIndex: 1 },
  pressed: { opacity: 0.6 },
  divider: { marginVertical: 0 },
});
