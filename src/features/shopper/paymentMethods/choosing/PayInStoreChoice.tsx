import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Chip } from '@/components/messages/Chip';
import { Spacing } from '@/components/styles/spacing';

type Props = { isSelected: boolean; onPress: () => void; onStoresPress: () => void };

/** Cash at a store, among the saved methods. */
export function PayInStoreChoice({ isSelected, onPress, onStoresPress }: Props) {
  return (
    <View>
      <RadioBox
        title={i18n.t('selectPaymentMethodModal.payInStore')}
        titleRightComponent={
          <Chip
            chipType="chip_label_green"
            chipTextSize="xSmall"
            textTransform="none"
            content={i18n.t('selectPaymentMethodModal.instantProcessing')}
          />
        }
        subtitle={i18n.t('selectPaymentMethodModal.payWithCash')}
        isSelected={isSelected}
        onPress={onPress}
      />
      {/* Below the row and not in it, where a screen reader wouldn't get to it. */}
      <BaseButton
        text={i18n.t('selectPaymentMethodModal.pathWithCashSelectStores')}
        textProps={{ dynamicType: 'Footnote' }}
        accessibilityRole="link"
        onPress={onStoresPress}
        style={styles.link}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // In line with the row's texts.
  link: { alignSelf: 'flex-start', marginLeft: 38, marginTop: -Spacing.EIGTH, marginBottom: Spacing.EIGTH },
});
