/*
 * Presents cash payment at a store as a radio box, with a chip beside the title and a link to the
 * stores in the subtitle. The parent holds the selection and gets two separate callbacks, one for
 * choosing the method and one for the link.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Chip } from '@/components/messages/Chip';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = { isSelected: boolean; onPress: () => void; onStoresPress: () => void };

/** Cash at a store, among the saved methods. */
export function PayInStoreChoice({ isSelected, onPress, onStoresPress }: Props) {
  return (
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
      subtitleElement={
        <View style={styles.line}>
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {`${i18n.t('selectPaymentMethodModal.payWithCash')} `}
          </VorplaTextV2>
          <BaseButton
            text={i18n.t('selectPaymentMethodModal.pathWithCashSelectStores')}
            textProps={{ dynamicType: 'Footnote' }}
            accessibilityRole="link"
            onPress={onStoresPress}
          />
        </View>
      }
      isSelected={isSelected}
      onPress={onPress}
    />
  );
}

/**
 * Text and link are separate elements in a row, so wrapping lets the link move to the next line
 * where space is short. The space at the end of the text parts them on a shared line.
 */
const styles = StyleSheet.create({ line: { flexDirection: 'row', flexWrap: 'wrap' } });
