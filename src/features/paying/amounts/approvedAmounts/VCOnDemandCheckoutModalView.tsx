/*
 * Brings together the card, a sideways scrolling row of approved amounts, the steps for using them
 * and the buttons that act on the card. The amounts come from the store, while the card's data and
 * all follow-up actions come from the props, so a press on a tile or button only calls back. The
 * view's own state is just which of the two fold-outs is open. When `onAutofill` is given, its
 * button leads and copying the number steps back to second place.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { useOnMount } from '@/components/hooks/useOnMount';
import { FoldOut } from '@/components/select/FoldOut';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { Rule } from '@/features/paying/virtualCards/card/Rule';
import { selectPurchaseRequests } from '@/features/paying/virtualCards/model/inStoreSelectors';
import type { PurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { NumberedSteps } from '../common/NumberedSteps';
import type { OpenedFrom } from '../model/types';
import { PreApprovedAmountItem } from './PreApprovedAmountItem';
import { SheetCardFace, type SheetCardProps } from './SheetCardFace';
import { useHowToUse } from './useHowToUse';

/**
 * The card's props pass through to `SheetCardFace` as they are. The buttons here read the lock and
 * the copy callback from the same set, so the card and its buttons agree.
 */
type Props = SheetCardProps & {
  openedFrom: OpenedFrom;
  /**
   * Both callbacks for a tile receive the request itself, so the caller needs no lookup by id.
   */
  onAmountPress: (item: PurchaseRequest) => void;
  onCancelAmountPress: (item: PurchaseRequest) => void;
  onRequestNewAmountPress: () => void;
  /** Given while a store's form is in front that the card can be filled into. */
  onAutofill?: () => void;
};

/** The card to type into a store's checkout, and the amounts that it can pay. */
export function VCOnDemandCheckoutModalView({
  openedFrom,
  onAmountPress,
  onCancelAmountPress,
  onRequestNewAmountPress,
  onAutofill,
  ...card
}: Props) {
  // Read from the store and not passed in, so an amount that is added or cancelled while the view
  // is open changes the tiles, their width and the title at once.
  const amounts = useAppSelector(selectPurchaseRequests);
  const { steps } = useHowToUse();
  const frameWidth = useFrameWidth();
  // One tile fills the frame between the gutters. Several take 60 percent each, so that part of
  // the next one shows and invites scrolling: in a frame of 400 each is 240 wide, and two no
  // longer fit side by side.
  const width = amounts.length > 1 ? frameWidth * 0.6 : frameWidth - 2 * GUTTER;
  // The amounts start open and the steps start folded. The two are independent, so opening one
  // does not close the other.
  const [areAmountsOpen, setAmountsOpen] = useState(true);
  const [areStepsOpen, setStepsOpen] = useState(false);
  useOnMount(() => GAEventCatalog.VCOnDemand.UseVCOnCheckoutModal.ModalViwed(openedFrom));

  const toggleSteps = () => {
    // Sent on each press, for folding as well as for unfolding.
    GAEventCatalog.VCOnDemand.UseVCOnCheckoutModal.HowToUseClicked('webview');
    setStepsOpen(!areStepsOpen);
  };
  // Only a count of exactly one takes the singular, so an empty list reads as a plural. The chosen
  // word is then placed into the title of the fold-out.
  const requestText = i18n.t(
    amounts.length === 1 ? 'vcOnDemandCheckoutModal.request' : 'vcOnDemandCheckoutModal.requests',
  );

  // A locked card disables both filling in and copying, but a new amount can still be requested.
  // `keyboardShouldPersistTaps` lets a tile react to the first tap while the keyboard is up, where
  // that tap would otherwise only dismiss it.
  return (
    <>
      <ViewHeading title={i18n.t('vcOnDemandCheckoutModal.heading')} />
      <SheetCardFace {...card} />
      <View>
        <FoldOut
          title={i18n.t('vcOnDemandCheckoutModal.preApprovedDropdownText', { requestText })}
          isOpen={areAmountsOpen}
          onPress={() => setAmountsOpen(!areAmountsOpen)}
        >
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.tiles}
          >
            {amounts.map((item) => (
              <PreApprovedAmountItem
                key={item.uuid}
                item={item}
                onItemPress={onAmountPress}
                onCancelPress={onCancelAmountPress}
                containerStyle={{ width }}
              />
            ))}
          </ScrollView>
        </FoldOut>
        <Rule />
        <FoldOut
          title={i18n.t('vcOnDemandCheckoutModal.howToUse')}
          isOpen={areStepsOpen}
          onPress={toggleSteps}
        >
          <NumberedSteps steps={steps} />
        </FoldOut>
        <Rule />
      </View>
      {onAutofill && (
        <PageButton
          title={i18n.t('vcOnDemandCheckoutModal.fillIn')}
          disabled={card.isVirtualCardLocked}
          onPress={onAutofill}
        />
      )}
      <PageButton
        kind={onAutofill ? 'secondary' : 'primary'}
        title={i18n.t('copyCardNumber')}
        disabled={card.isVirtualCardLocked}
        onPress={card.onCopiedCardNumber}
      />
      <PageButton
        kind="quiet"
        title={i18n.t('vcOnDemandCheckoutModal.requestNewAmount')}
        onPress={onRequestNewAmountPress}
      />
    </>
  );
}

const styles = StyleSheet.create({ tiles: { gap: Spacing.EIGTH, paddingBottom: Spacing.EIGTH } });
