/*
 * Shows the card's number in a row of its own, and below it the expiry and the code side by side.
 * One local helper builds all three fields, so a value is formatted once and the same string is
 * both displayed and handed to the copy hook. After copying, the owner is told which field it was,
 * but not its value.
 */
import { StyleSheet, View } from 'react-native';
import { vibrationEffectClick, vibrationLightImpact } from '@/platform/haptics';
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import { PlatformIsIOS } from '@/core/utils/general';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useCopyCardDetails } from '@/features/paying/cardTab/model/useCopyCardDetails';
import type { CardInfoType } from '@/features/paying/cardTab/model/manageCardHelpers';
import type { VirtualCard } from '../model/types';
import { formatCardNumber, formatExpirationDate } from '../model/virtualCardHelpers';
import { Rule } from '../card/Rule';

type Props = {
  /**
   * The holder data must be loaded before this is rendered; waiting and failing are left to the
   * owner.
   */
  card: NonNullable<VirtualCard['card_holder_data']>;
  onInfoCopied?: (type: CardInfoType) => void;
};

/** Number, expiry and code of a card. Each is copied as it is shown. */
export function CardInformation({ card, onInfoCopied }: Props) {
  const copy = useCopyCardDetails();
  // A plain function that returns elements, not a component, so it may be called in the middle of
  // the markup and keeps no state.
  const field = (type: CardInfoType, label: TextKey, value: string) => (
    <View style={styles.field}>
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {i18n.t(label)}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Headline" fsClass="fs-exclude">
          {value}
        </VorplaTextV2>
      </View>
      <BaseButton
        type="icon"
        icon="content-copy"
        iconSize={24}
        style={styles.copy}
        accessibilityLabel={i18n.t('manageCardDetail.copy', { field: i18n.t(label) })}
        onPress={() => {
          // Chooses the platform's haptic function first and then calls it.
          (PlatformIsIOS ? vibrationLightImpact : vibrationEffectClick)();
          copy(type, value);
          onInfoCopied?.(type);
        }}
      />
    </View>
  );
  // The whole block is masked from session recording, and the values themselves carry the stricter
  // exclude class.
  return (
    <View style={styles.block} fsClass="fs-mask">
      <View style={styles.row}>
        {field('cardNumber', 'AddCardBottomSheet.cardNumber', formatCardNumber(card.pan))}
      </View>
      <Rule />
      <View style={styles.row}>
        {field('exp', 'AddCardBottomSheet.formattedCardExpiry', formatExpirationDate(card.expiration_date))}
        <Divider orientation="vertical" />
        {field('cvv', 'AddCardBottomSheet.cardCVC', card.cvv)}
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives expiry and code equal halves of their row. The 44 by 44 minimum keeps the
 * 24-point icon easy to hit.
 */
const styles = StyleSheet.create({
  block: { borderWidth: 1, borderRadius: 10, borderColor: theme.colors.divider },
  row: { flexDirection: 'row' },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacing.EIGTH + Spacing.FOUR,
    paddingVertical: Spacing.EIGTH,
  },
  texts: { flex: 1 },
  copy: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
