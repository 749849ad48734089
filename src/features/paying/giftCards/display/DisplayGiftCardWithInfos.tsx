/*
 * Draws the face of a gift card: picture, value, number, pin and barcode. Number and pin share one
 * row component, which knows nothing of the card and gets its text and copy action from above. The
 * card itself tells whether its number is still pending, and both rows follow that.
 */
import { useState } from 'react';
import { View, StyleSheet } from 'react-native';
import { setString } from '@/platform/clipboard';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { formatGiftCardCardNumber } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { CardPicture } from '../common/CardPicture';
import { GC_CARD_NUMBER_LENGTH } from '../model/giftCardConstants';
import { shownValueOf } from '../model/giftCardHelpers';
import type { GiftCard, GiftCardCheckoutMethod } from '../model/types';
import { BarCode } from './BarCode';

export type CardViewProps = {
  giftCard: GiftCard;
  /** It was sent to somebody else. */
  isGifted?: boolean;
  /** For analytics, as is `currentPage`. */
  checkoutMethod?: GiftCardCheckoutMethod;
  currentPage?: string;
};

/**
 * A row without `text` shows its label alone, and one without `onCopy` has no button.
 */
type SecretProps = { label: string; text?: string; isCopied: boolean; onCopy?: () => void };

function Secret({ label, text, isCopied, onCopy }: SecretProps) {
  // The same word stands on the button and opens its accessibility label, so a screen reader also
  // hears that the copy was made, and of what.
  const title = i18n.t(isCopied ? 'copied' : 'copy');
  return (
    <View style={styles.secret}>
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {label}
        </VorplaTextV2>
        {!!text && (
          <View fsClass="fs-exclude" nativeID="__FS_NATIVEID">
            <VorplaTextV2 dynamicType="Headline">{text}</VorplaTextV2>
          </View>
        )}
      </View>
      {onCopy && (
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
          buttonSize="small"
          leftIcon={isCopied ? 'check' : 'content-copy'}
          title={title}
          accessibilityLabel={`${title}: ${label}`}
          hitSlop={8}
          onPress={onCopy}
        />
      )}
    </View>
  );
}

export function DisplayGiftCardWithInfos({
  giftCard,
  isGifted = false,
  checkoutMethod,
  currentPage,
}: CardViewProps) {
  // On a frame 390 wide the picture is 318 wide, and `CardPicture` makes it about 200 high.
  const width = useFrameWidth() - 72;
  // Holds one name at a time: once the pin is copied, the button of the number offers to copy
  // again.
  const [copied, setCopied] = useState<'Number' | 'Pin'>();
  const { card_number: number, card_pin: pin } = giftCard;
  // The number alone decides this, for the pin too. While it is pending, the number's row shows a
  // translated text, the pin's row only its label, and neither can be copied.
  const isPending = number === 'Pending';

  const copy = (what: 'Number' | 'Pin', value: string) => {
    // The button changes only after the clipboard has taken the value; a failure is reported and
    // leaves it as it was. The event below is logged in either case.
    setString(value).then(() => setCopied(what), captureException);
    // The event's name is put together from `what`, so `Pin` calls `CopiedGiftCardPin`. Renaming
    // either word means renaming the event.
    GAEventCatalog.GiftCards[`CopiedGiftCard${what}`]({
      merchantName: giftCard.merchant_doing_business_as,
      checkoutMethod,
      version: 'v2',
      current_page: currentPage,
    });
  };
  // Only a number of the expected length is grouped; others are shown as they came. The grouping
  // is for reading: `copy` gets the plain number.
  const grouped = number.length === GC_CARD_NUMBER_LENGTH ? formatGiftCardCardNumber(number) : number;

  return (
    <View style={styles.face}>
      <CardPicture source={giftCard.display_image} width={width} />
      <View style={styles.value}>
        <VorplaTextV2
          testID="display-giftcard-value"
          dynamicType="LargeTitle"
          color="primary"
          fontWeight="bold"
        >
          {shownValueOf(giftCard, isGifted)}
        </VorplaTextV2>
        {isGifted && (
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {i18n.t('sharingGC.giftAmount')}
          </VorplaTextV2>
        )}
      </View>
      {!!number && (
        <Secret
          label={i18n.t('viewGC.cardNumber')}
          text={isPending ? i18n.t('viewGC.pending') : grouped}
          isCopied={copied === 'Number'}
          onCopy={isPending ? undefined : () => copy('Number', number)}
        />
      )}
      {!!pin && (
        <Secret
          label={i18n.t('viewGC.pin')}
          text={isPending ? undefined : pin}
          isCopied={copied === 'Pin'}
          onCopy={isPending ? undefined : () => copy('Pin', pin)}
        />
      )}
      <BarCode giftCard={giftCard} />
    </View>
  );
}

/**
 * `texts` takes the width that is left, which pushes the copy button to the end of its row.
 */
const styles = StyleSheet.create({
  face: {
    gap: 12,
    padding: Spacing.SIXTEEN,
    borderRadius: 16,
    backgroundColor: theme.colors.backgroundSecondary,
  },
  value: { alignItems: 'center' },
  secret: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  texts: { flex: 1 },
});
