/*
 * Shows the multi-use card's details for copying, in a sheet or in a full-screen modal around the
 * same panel. PayWithMucModal picks the frame and hands the remaining props to CardPanel, which
 * takes the card and the approved amounts from hooks and the store, not from its caller. A copy
 * tap carries the field's value from CardDataField to CardDetailsContainer, which passes it to
 * copyCardField together with a callback made in CardPanel for the toast and the analytics event.
 * Presses on an amount go straight to the caller's handlers.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Alert } from '@/components/messages/Alert';
import { Divider } from '@/components/modals/Divider';
import { ModalHost } from '@/components/modals/ModalHost';
import { ToastHost } from '@/components/modals/ToastHost';
import { closeAction } from '@/components/modals/headerActions';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Page } from '@/components/page/Page';
import { Sheet } from '@/components/page/Sheet';
import { setToastMessage } from '@/components/snackBar/snackBarSlice';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { FoldOut } from '@/components/select/FoldOut';
import type { PurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { VorplaVirtualCardImage } from '@/features/paying/virtualCards/card/VorplaVirtualCardImage';
import { selectPurchaseRequests } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { copyCardField } from '@/features/paying/cardTab/model/copyCardField';
import { useCardLegalText } from '@/features/paying/cardTab/model/useCardLegalText';
import { useMultiUseCardFace } from '@/features/paying/cardTab/model/useMultiUseCardFace';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { PreApprovedAmountItem } from '../approvedAmounts/PreApprovedAmountItem';

/**
 * The frame uses `isVisible`, `onClose` and `openAsFullScreen`; the rest travels to CardPanel as
 * one spread.
 */
type Props = {
  isVisible: boolean;
  onClose: () => void;
  onAmountPress: (amount: PurchaseRequest) => void;
  onCancelAmountPress: (amount: PurchaseRequest) => void;
  openAsFullScreen?: boolean;
  /** Above the small print. */
  centerComponent?: ReactNode;
  /** "open_store_app" on the way to a store's own app. */
  flow?: string;
};

/** The lasting card's details to copy, with the amounts that were approved for it. */
export function PayWithMucModal({ isVisible, onClose, openAsFullScreen = false, ...panel }: Props) {
  // Serves as the heading in both frames, and as the accessibility label of the full-screen one.
  const title = i18n.t('payWithCard.title', { cardType: i18n.t('payWithCard.multiUseCard') });
  // The two frames are different component types, so changing `openAsFullScreen` while open mounts
  // a new CardPanel, and its fold-out starts open again.
  if (!openAsFullScreen)
    return (
      <Sheet isVisible={isVisible} title={title} onClose={onClose} fsClass="fs-mask">
        <CardPanel {...panel} />
      </Sheet>
    );
  // The ToastHost is a child of the modal, next to the page, so that a toast raised by a copy has
  // a place inside the full-screen layer.
  return (
    <ModalHost isVisible={isVisible} position="fullScreen" onClose={onClose} accessibilityLabel={title}>
      <Page header={{ title, actionRight: closeAction(onClose) }} fsClass="fs-mask">
        <CardPanel {...panel} />
      </Page>
      <ToastHost bottom={Spacing.EIGTH} />
    </ModalHost>
  );
}

/**
 * Derived from Props, so a prop added there is accepted here too and arrives through the spread;
 * only a prop meant for the frame has to be added to the omitted names.
 */
type PanelProps = Omit<Props, 'isVisible' | 'onClose' | 'openAsFullScreen'>;

function CardPanel({ onAmountPress, onCancelAmountPress, centerComponent, flow }: PanelProps) {
  const dispatch = useAppDispatch();
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const frameWidth = useFrameWidth();
  const card = useMultiUseCardFace();
  // Needs the issuing bank, so the card has to be read first. An empty result leaves the small
  // print out.
  const legalText = useCardLegalText('multi_use_card', card.issuingBank);
  const amounts = useAppSelector(selectPurchaseRequests);
  // Open at the start. The state belongs to the panel, so it lasts only as long as the panel stays
  // mounted.
  const [areAmountsOpen, setAmountsOpen] = useState(true);
  // Changes what is logged, not what is shown.
  const isInStoreApp = flow === 'open_store_app';
  // Picks the singular wording and the width. A single amount fills the frame less a gutter on
  // both sides: a frame of 390 with a gutter of 16 would give 358. Two or more are 257 wide each
  // and scroll sideways.
  const isOne = amounts.length === 1;

  // Called while rendering with the message and the button's name, it returns the handler that
  // runs after a copy. On the way to a store's app the event gets a fixed page and flow name; with
  // any other `flow` it gets the current page and that value as it came, which may be undefined.
  const copied = (message: TextKey, item: string) => () => {
    dispatch(setToastMessage(i18n.t(message)));
    GAEventCatalog.OnDemand.CopyCardDataPress(
      currentTab,
      isInStoreApp ? 'MUCManagement' : currentPage,
      item,
      isInStoreApp ? 'amazon_app_to_app_pr' : flow,
    );
  };
  // A locked card shows the warning in place of the details, so there is no number, date or code
  // to copy. The amounts, the centre component and the small print don't depend on the lock.
  return (
    <>
      <VorplaVirtualCardImage isMultiUseCard style={styles.picture} />
      {card.isVirtualCardLocked ? (
        <Alert color="warning" subTitle={i18n.t('payWithCard.locked')} />
      ) : (
        <CardDetailsContainer
          cardNumber={card.cardNumber}
          expirationDate={card.validThru}
          cvv={card.securityCode}
          onCardNumberCopied={copied('vorplaVirtualCard.copiedCardNumber', 'copy_card_number_button')}
          onExpirationDateCopied={copied('vorplaVirtualCard.copiedValidThough', 'copy_expiration_button')}
          onCvvCopied={copied('vorplaVirtualCard.copiedSecurityCode', 'copy_cvv_button')}
        />
      )}
      {amounts.length > 0 ? (
        <FoldOut
          title={i18n.t('vcOnDemandCheckoutModal.preApprovedDropdownText', {
            requestText: i18n.t(
              isOne ? 'vcOnDemandCheckoutModal.request' : 'vcOnDemandCheckoutModal.requests',
            ),
          })}
          isOpen={areAmountsOpen}
          onPress={() => setAmountsOpen(!areAmountsOpen)}
        >
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.amounts}
          >
            {amounts.map((amount) => (
              <PreApprovedAmountItem
                key={amount.uuid}
                item={amount}
                onItemPress={onAmountPress}
                onCancelPress={onCancelAmountPress}
                containerStyle={{ width: isOne ? frameWidth - 2 * GUTTER : 257 }}
              />
            ))}
          </ScrollView>
        </FoldOut>
      ) : null}
      {centerComponent}
      {legalText ? (
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {legalText}
        </VorplaTextV2>
      ) : null}
    </>
  );
}

/**
 * The three values are required, though they may be empty strings. The callbacks are optional, and
 * a field without one can still be copied.
 */
type ContainerProps = { cardNumber: string; expirationDate: string; cvv: string } & Partial<
  Record<'onCardNumberCopied' | 'onExpirationDateCopied' | 'onCvvCopied', () => void>
>;

/**
 * The rest parameter `copied` gathers the three optional callbacks.
 */
function CardDetailsContainer({ cardNumber, expirationDate, cvv, ...copied }: ContainerProps) {
  // Works in two steps: the callback is fixed while rendering, and the value comes from the field
  // when it is tapped.
  const copy = (onCopied?: () => void) => (value: string) => {
    // An empty value ends here, so neither copyCardField nor the callback with its toast and event
    // is reached.
    if (value) copyCardField(value, onCopied);
  };
  return (
    <View style={styles.box}>
      <CardDataField
        label={i18n.t('payWithCard.cardNumber')}
        value={cardNumber}
        onCopyTap={copy(copied.onCardNumberCopied)}
      />
      <Divider style={styles.line} />
      <View style={styles.row}>
        <CardDataField
          label={i18n.t('cardExpiry')}
          value={expirationDate}
          onCopyTap={copy(copied.onExpirationDateCopied)}
        />
        <View style={styles.divider} />
        <CardDataField label={i18n.t('cardCVC')} value={cvv} onCopyTap={copy(copied.onCvvCopied)} />
      </View>
    </View>
  );
}

/**
 * `onCopyTap` receives the same string that is displayed, so any formatting of `value` would also
 * end up in the copy.
 */
type FieldProps = { label: string; value: string; onCopyTap: (value: string) => void };

/**
 * The label is part of the button's accessibility text, because the three copy buttons share one
 * icon and a screen reader could not tell them apart otherwise.
 */
const CardDataField = ({ label, value, onCopyTap }: FieldProps) => (
  <View style={styles.field}>
    <View style={styles.texts}>
      <VorplaTextV2 dynamicType="Caption1" color="info">
        {label}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" fsClass="fs-exclude">
        {value}
      </VorplaTextV2>
    </View>
    <BaseButton
      type="icon"
      icon="content-copy"
      iconSize={24}
      accessibilityLabel={i18n.t('webView.copyField', { field: label })}
      onPress={() => onCopyTap(value)}
      style={styles.copy}
    />
  </View>
);

/**
 * `texts` takes the free width and so pushes the copy button to the field's far edge. `divider`
 * has no height of its own: it is stretched to that of the row, which would be lost if `row`
 * aligned its items differently. The zero margin of `line` lets the two rows meet at it.
 */
const styles = StyleSheet.create({
  picture: { width: 160, height: 100, alignSelf: 'center' },
  box: { borderWidth: 1, borderColor: theme.colors.borderLight, borderRadius: 10 },
  line: { marginVertical: 0 },
  row: { flexDirection: 'row' },
  field: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacing.SIXTEEN,
    minHeight: 64,
  },
  texts: { flex: 1, gap: Spacing.TWO },
  copy: { width: 44, height: 44 },
  divider: { width: 1, backgroundColor: theme.colors.dividerV2 },
  amounts: { gap: Spacing.EIGTH },
});
