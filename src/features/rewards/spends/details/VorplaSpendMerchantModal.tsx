/*
 * Shows what a pressed spend has to tell in one of three forms and leads on from there to a store,
 * the store directory or the transfer to balance. The exported component picks the form and gives
 * it `onShop`, which closes the sheet and then has useOpenSpendStore open the store. Whether the
 * sheet is visible is the caller's state, so each way out calls onClose itself. The transfer is
 * offered by the details form alone and is handed back to the caller.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { findDisclaimer, type SpendDisclaimers } from '../spendDisclaimerHelpers';
import { expiryText } from '../spendTexts';
import type { SpendGroup, SpendMerchant } from '../model/types';
import { useOpenSpendStore } from '../useOpenSpendStore';
import { MerchantIcon } from './MerchantIcon';
import { spendDetailsOf } from './spendDetails';
import { SpendFootnote } from './SpendFootnote';
import { VorplaSpendDetailsModal } from './VorplaSpendDetailsModal';
import { VorplaSpendMerchantShopButton } from './VorplaSpendMerchantShopButton';

type VorplaSpendMerchantModalProps = {
  spendItem: SpendGroup;
  visible: boolean;
  onClose: () => void;
  /** Tells where the spend came from in place of where it counts. */
  showMetadataDetailsModal?: boolean;
  spendDetailsModalDisclaimerMap?: SpendDisclaimers;
  /**
   * Called right after onClose, when the footnote's link is pressed on a transferable spend.
   */
  onShowTransferConfirmationModal?: () => void;
};

/** What a spend's card opens: its details, or the stores where it counts. From each the shopper can go shopping. */
export function VorplaSpendMerchantModal({
  showMetadataDetailsModal,
  ...props
}: VorplaSpendMerchantModalProps) {
  const { spendItem, onClose } = props;
  // The sheets on the way to a store open when the spend's own has gone.
  const { onClickSpendStore, storeSheets } = useOpenSpendStore();
  const shop = ({ uuid }: SpendMerchant) => {
    onClose();
    void onClickSpendStore(uuid);
  };
  // The flag wins over the number of stores, so a single store still gets the details when it is
  // set. AtStores takes what remains, an empty list included. The three forms are declared outside
  // the component so that they stay the same between renders; made in here, they would be
  // remounted each time.
  let Content = AtStores;
  if (showMetadataDetailsModal) Content = Details;
  else if (spendItem.merchants.length === 1) Content = AtOneStore;
  return (
    <>
      <Content {...props} onShop={shop} />
      {storeSheets}
    </>
  );
}

/**
 * The flag is left out because it has done its work once the form is chosen.
 */
type ContentProps = Omit<VorplaSpendMerchantModalProps, 'showMetadataDetailsModal'> & {
  onShop: (merchant: SpendMerchant) => void;
};

function Details({
  spendItem,
  visible,
  onClose,
  onShop,
  spendDetailsModalDisclaimerMap,
  onShowTransferConfirmationModal,
}: ContentProps) {
  const navigation = useNavigation();
  const { merchants, metadata_info, source_type_id } = spendItem;
  // Set for exactly one store. The button then names that store and opens it; with none or several
  // it leads to the directory.
  const onlyStore = merchants.length === 1 ? merchants[0] : undefined;
  const { title, logo, spendAmount, details, merchantNamesAndLogos, earnedAt } = spendDetailsOf(spendItem);
  const disclaimer = findDisclaimer(spendDetailsModalDisclaimerMap?.available, source_type_id);

  // The order matters: the card keeps both sheets in one state, so onClose clears it and the next
  // call sets the confirmation. The other way round, the confirmation would be cleared again at
  // once.
  const transfer = () => {
    onClose();
    onShowTransferConfirmationModal?.();
  };
  // Runs during render and returns the handler for the footnote's link instead of following it.
  // The transfer comes before the disclaimer's own link, and without either there is no handler.
  // The footnote is drawn only if the disclaimer has text, so the transfer is reached from here
  // only then.
  const followFootnote = () => {
    if (metadata_info?.transferrable_to_balance) return transfer;
    return disclaimer?.link ? () => void openUrl(disclaimer.link, true) : undefined;
  };
  // Closes first, because navigating doesn't change the caller's state and the sheet would still
  // be marked visible on return.
  const goShopping = () => {
    onClose();
    navigation.navigate('Shop', { screen: 'StoreDirectory', params: { scrollUp: false } });
  };
  return (
    <VorplaSpendDetailsModal
      isVisible={visible}
      onModalClose={onClose}
      {...{ title, logo, spendAmount, details, merchantNamesAndLogos, earnedAt }}
      footnote={
        disclaimer?.text ? <SpendFootnote disclaimer={disclaimer} onLinkPress={followFootnote()} /> : null
      }
      CTAText={onlyStore?.name ? i18n.t('shopAt', { merchant: onlyStore.name }) : i18n.t('goShopping')}
      onCTAPress={() => (onlyStore ? onShop(onlyStore) : goShopping())}
    />
  );
}

function AtOneStore({ spendItem, visible, onClose, onShop }: ContentProps) {
  // Taken without a check, as this form is chosen only for exactly one store. The store's name may
  // still be empty, and then the button is left out.
  const [store] = spendItem.merchants;
  const merchant = store.name;
  const amount = i18n.formatCents(spendItem.remaining_amount_in_cents);
  // Used twice: as the sheet's title, which is hidden, and as the header drawn among the centred
  // contents.
  const heading = i18n.t('spendAtModalHeader', { merchant, amount });
  return (
    <Sheet
      isVisible={visible}
      onClose={onClose}
      title={heading}
      isTitleHidden
      foot={
        merchant ? <PageButton title={i18n.t('shopAt', { merchant })} onPress={() => onShop(store)} /> : null
      }
    >
      <View style={styles.centered}>
        <MerchantIcon merchants={spendItem.merchants} iconSize="large" />
        <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.text}>
          {heading}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
          {i18n.t('spendAtModalBody', { merchant, amount, expires: expiryText(spendItem.expires_at) })}
        </VorplaTextV2>
      </View>
    </Sheet>
  );
}

/**
 * The card keeps this form mounted for a spend without stores too, though it doesn't open it then;
 * the sheet is simply given no contents. With four stores the heading gets total_merchants "4" and
 * a row follows for each.
 */
function AtStores({ spendItem, visible, onClose, onShop }: ContentProps) {
  const { merchants, remaining_amount_in_cents, expires_at } = spendItem;
  const heading = i18n.t('spendAtMultipleHeader', {
    amount: i18n.formatCents(remaining_amount_in_cents),
    total_merchants: String(merchants.length),
  });
  return (
    <Sheet isVisible={visible} onClose={onClose} title={heading} isTitleHidden>
      {merchants.length > 0 ? (
        <>
          <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.text}>
            {heading}
          </VorplaTextV2>
          <View style={styles.stores}>
            {merchants.map((merchant) => (
              <VorplaSpendMerchantShopButton
                key={merchant.uuid}
                merchant={merchant}
                onPressNavigation={() => onShop(merchant)}
              />
            ))}
          </View>
          <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.text}>
            {expiryText(expires_at)}
          </VorplaTextV2>
        </>
      ) : null}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center', gap: Spacing.EIGTH },
  text: { textAlign: 'center' },
  stores: { gap: Spacing.EIGTH },
});
