import { StyleSheet, View } from 'react-native';
import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { GUTTER } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnMount } from '@/components/hooks/useOnMount';
import { VorplaVirtualCardImage } from '@/features/paying/inStore/card/VorplaVirtualCardImage';
import { isWholeCard, useCardCategory, useCardsToFill } from '../autofill/useCardToFill';
import type { CardValues } from '../scripts/autofillScripts';

type Props = { onClose: () => void; onAutofill: (card: CardValues) => void };

/** The body of a sheet: the store's card form has opened, and one press fills it. */
export function AutoFillModal({ onClose, onAutofill }: Props) {
  const isOnDemand = useOnDemandFeature();
  const category = useCardCategory();
  const { singleUse, lasting } = useCardsToFill();
  const { AutofillModalSeen, AutofillModalClosed, AutofillModalBtnClicked } =
    GAEventCatalog.AutoFillWebView.CardDetail;
  useOnMount(() => AutofillModalSeen(category));

  const isReady = !!(isOnDemand ? singleUse : lasting).cardNumber;
  const close = () => {
    AutofillModalClosed(category);
    onClose();
  };
  const fill = () => {
    const card = [isOnDemand ? singleUse : {}, lasting].find(isWholeCard);
    if (!card) return;
    AutofillModalBtnClicked(category);
    onAutofill(card);
  };
  return (
    <SliceUpModal
      fsClass="fs-mask"
      onSwipeDown={close}
      actionRight={{ type: 'icon', icon: 'close', iconSize: 26, onPress: close }}
    >
      <View style={styles.body}>
        <VorplaVirtualCardImage
          isSingleUseCard={isOnDemand}
          isMultiUseCard={!isOnDemand}
          style={styles.card}
        />
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
          {i18n.t(isOnDemand ? 'AutofillModal.title' : 'AutofillModal.titleMultiUseCard')}
        </VorplaTextV2>
        <VorplaTextV2 color="info" style={styles.text}>
          {i18n.t('AutofillModal.subtext')}
        </VorplaTextV2>
        <PageButton
          title={i18n.t('AutofillModal.fill')}
          disabled={!isReady}
          isLoading={!isReady}
          onPress={fill}
        />
      </View>
    </SliceUpModal>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Spacing.SIXTEEN, padding: GUTTER, paddingTop: 0 },
  card: { width: 160, height: 100 },
  text: { textAlign: 'center' },
});
