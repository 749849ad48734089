/*
 * Shows a slim sheet with the number of codes and two answers: apply them or close. It holds no
 * state of its own, so it stays up until the parent stops rendering it in response to a callback.
 * Applying goes straight to the parent, while the ways of closing run through dismiss, which logs
 * the refusal before it passes it on.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Badge } from '@/components/badges/Badge';
import { BaseButton } from '@/components/buttons/BaseButton';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { useSheetDrag } from '@/components/modals/useSheetDrag';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CouponPicture } from './CouponPictures';

type Props = { couponCount: number; onApplyCoupons: () => void; onClose: () => void };

/** Codes are known for the store whose checkout is in front. The page behind stays in use. */
export function CouponNotificationBottomSheet({ couponCount, onApplyCoupons, onClose }: Props) {
  const { colors } = useAppTheme();
  // The empty dependency list logs the offer once per mount; a changed couponCount renders again
  // without a second event.
  useEffect(() => GAEventCatalog.AutoFillWebView.Coupons.CouponNotificationShown(), []);

  // Shared by the drag gesture, the modal's own swipe and the close button, so that each of them
  // is logged as a dismissal. Applying must not come through here, or an accepted offer would
  // count as a refused one.
  const dismiss = () => {
    GAEventCatalog.AutoFillWebView.Coupons.CouponNotificationDismissed();
    onClose();
  };
  // The gesture is attached to the plain View around the modal, so a drag that starts anywhere on
  // that View can dismiss the sheet.
  const drag = useSheetDrag({ onSwipeDown: dismiss });
  return (
    <GestureDetector gesture={drag}>
      <View>
        <SliceUpModal hideHeaderBar isSnackBarDisabled onSwipeDown={dismiss} containerStyle={styles.sheet}>
          <View style={styles.row}>
            <Badge
              badgeContent="count"
              count={couponCount}
              anchorOrigin={{ horizontal: 'left' }}
              badgeBackgroundColor={colors.action}
            >
              <CouponPicture width={58} />
            </Badge>
            <VorplaTextV2 dynamicType="Caption1" fontWeight="bold" style={styles.text}>
              {i18n.t('webView.coupons.couponNotification')}
            </VorplaTextV2>
            <VorplaButtonsV2
              buttonType="outlined_darkPurple"
              buttonSize="small"
              title={i18n.t('apply')}
              onPress={onApplyCoupons}
            />
            <BaseButton type="icon" icon="close" iconSize={26} style={styles.close} onPress={dismiss} />
          </View>
        </SliceUpModal>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingBottom: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    paddingVertical: Spacing.EIGTH,
    paddingLeft: Spacing.SIXTEEN,
    paddingRight: Spacing.FOUR,
  },
  text: { flex: 1 },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
