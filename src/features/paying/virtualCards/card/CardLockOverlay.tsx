/*
 * Lays a nearly opaque cover with a lock badge over a card, and beneath the badge either a notice
 * or an unlock button. It keeps no state: the parent says whether the card is reported and does
 * the unlocking.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * `onUnlock` is reachable only while `isReported` is false, since a reported card gets text in
 * place of the button.
 */
type Props = { isReported: boolean; onUnlock: () => void };

/** Covers a card that can't be used. A reported one can't be unlocked here. */
export function CardLockOverlay({ isReported, onUnlock }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.cover}>
      <View style={styles.layer} />
      <View style={[styles.badge, { backgroundColor: colors.action }]}>
        <MaterialIcon
          name="lock"
          size={30}
          color={ColorsV2.white100}
          accessibilityLabel={i18n.t('vorplaVirtualCard.locked')}
        />
      </View>
      {isReported ? (
        <VorplaTextV2 dynamicType="Caption1" color="contrast" style={styles.reported}>
          {i18n.t('reportedText')}
        </VorplaTextV2>
      ) : (
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
          buttonSize="medium"
          title={i18n.t('unlockVC')}
          onPress={onUnlock}
        />
      )}
    </View>
  );
}

/**
 * The cover fills its nearest positioned parent, so it belongs inside the card's own box. The tint
 * is a separate layer, drawn first, because an opacity of 0.95 on the cover itself would fade the
 * badge, text and button too. The badge is a circle because its radius of 33 is half its side of
 * 66.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    borderRadius: 15,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
  },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: ColorsV2.darkPurple100, opacity: 0.95 },
  badge: { width: 66, height: 66, borderRadius: 33, alignItems: 'center', justifyContent: 'center' },
  reported: { textAlign: 'center', paddingHorizontal: Spacing.TWENTYFOUR },
});
