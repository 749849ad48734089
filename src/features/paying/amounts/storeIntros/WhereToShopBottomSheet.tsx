/*
 * Asks whether the shopper will shop in store or online, and hands the answer to one of two
 * callbacks. It doesn't close itself after a choice, so the caller has to change `isVisible`.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { StorePicture } from '../common/StorePicture';

type Props = {
  /**
   * Controlled by the caller, so the sheet can stay mounted while hidden.
   */
  isVisible: boolean;
  handleInStoreOption: () => void;
  handleOnlineOption: () => void;
  onCloseModal: () => void;
};

export function WhereToShopBottomSheet({
  isVisible,
  handleInStoreOption,
  handleOnlineOption,
  onCloseModal,
}: Props) {
  // The sheet's own title is hidden, and the heading shows the same text.
  const title = i18n.t('whereToShopBottomSheet.title');
  return (
    <Sheet isVisible={isVisible} title={title} isTitleHidden onClose={onCloseModal}>
      <ViewHeading picture={<StorePicture />} title={title} />
      <View style={styles.options}>
        <PageButton
          kind="secondary"
          title={i18n.t('whereToShopBottomSheet.inStoreOption')}
          onPress={() => handleInStoreOption()}
          containerStyle={styles.option}
        />
        <PageButton
          title={i18n.t('whereToShopBottomSheet.onlineOption')}
          onPress={() => handleOnlineOption()}
          containerStyle={styles.option}
        />
      </View>
    </Sheet>
  );
}

/**
 * `flex: 1` on both buttons splits the row in equal halves, however long their labels are.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row', gap: Spacing.EIGTH },
  option: { flex: 1 },
});
