/*
 * Offers to fill the store's card form with the shopper's card. The on-demand flag picks the
 * wording, the picture and the card that is waited for, and the fill button replaces a placeholder
 * once that card has a number. A press looks for a whole card and hands it to the parent, which
 * does the filling. Opening, closing and filling are each reported with the card's category.
 */
import { StyleSheet, View } from 'react-native';
import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnMount } from '@/components/hooks/useOnMount';
import { VorplaVirtualCardImage } from '@/features/paying/virtualCards/card/VorplaVirtualCardImage';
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
  // Reported on mount, so the parent has to mount the sheet anew for each opening that should
  // count.
  useOnMount(() => AutofillModalSeen(category));

  // Looks at the number alone, whereas fill asks for a whole card.
  const isReady = !!(isOnDemand ? singleUse : lasting).cardNumber;
  const close = () => {
    AutofillModalClosed(category);
    onClose();
  };
  const fill = () => {
    // On demand the single-use card comes first and the lasting one is the fallback. Otherwise an
    // empty object takes the first place, leaving the lasting card as the candidate.
    const card = [isOnDemand ? singleUse : {}, lasting].find(isWholeCard);
    // Without a whole card the press neither reports nor fills anything.
    if (!card) return;
    AutofillModalBtnClicked(category);
    // onClose isn't called here, so closing the sheet after a fill is up to the parent.
    onAutofill(card);
  };
  // The frame gets the title but hides it, as the body shows the same words below the picture.
  return (
    <SheetFrame
      title={i18n.t(isOnDemand ? 'AutofillModal.title' : 'AutofillModal.titleMultiUseCard')}
      isTitleHidden
      fsClass="fs-mask"
      onClose={close}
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
        {isReady ? (
          <PageButton title={i18n.t('AutofillModal.fill')} onPress={fill} />
        ) : (
          <View style={styles.awaited}>
            <Skeleton>
              <Bone height={48} radius={24} />
            </Skeleton>
          </View>
        )}
      </View>
    </SheetFrame>
  );
}

/**
 * The body centres its children, so "awaited" stretches itself to give the placeholder the full
 * width.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Spacing.SIXTEEN },
  card: { width: 160, height: 100 },
  text: { textAlign: 'center' },
  awaited: { alignSelf: 'stretch' },
});
