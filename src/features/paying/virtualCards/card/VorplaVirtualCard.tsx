/*
 * Draws the lasting card: artwork, three fields that can be copied, a lock overlay and the legal
 * text below. The caller owns the data and the lock state. A locked card swaps its data for
 * placeholders before anything is drawn, and the overlay's button sends a request to the store;
 * the card looks unlocked only once the caller passes a new `isVirtualCardLocked`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { useFrameWidth } from '@/components/page/frame';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useCardLegalText } from '@/features/paying/cardTab/model/useCardLegalText';
import { lockUnlockVCRequest } from '../model/inStoreActions';
import { CardField } from './CardField';
import { CardLockOverlay } from './CardLockOverlay';
import { TextDisplay } from './TextDisplay';
import { VorplaVirtualCardImage } from './VorplaVirtualCardImage';

type Props = {
  /** The three are shown as they come. */
  cardNumber?: string;
  securityCode?: string;
  validThru?: string;
  /**
   * Dots take the place of the fields and also of the lock overlay, so a card can't be unlocked
   * while this is set.
   */
  isLoading?: boolean;
  /**
   * Chooses the artwork and goes along with the unlock request.
   */
  programToken: string;
  vcToken: string;
  /**
   * Replaces the data with placeholders and lays the overlay over the card.
   */
  isVirtualCardLocked?: boolean;
  /** Matters only while the card is locked. */
  isVirtualCardReported?: boolean;
  onCopiedCardNumber?: () => void;
  onCopiedSecurityCode?: () => void;
  onCopiedValidThrough?: () => void;
  /** Size of the artwork; its fields move along. */
  creditCardStyle?: StyleProp<ViewStyle>;
  /** Where the card is narrower than a page. */
  width?: number;
  /**
   * Makes the card flatter: its height is 0.58 of the width, not 0.63.
   */
  payInFullCardDimensions?: boolean;
  /** The artwork alone. */
  hideCardDetails?: boolean;
  hideLegalText?: boolean;
  isMultiUseCard?: boolean;
  disableCopyVC?: boolean;
  /** Chooses the legal text. */
  issuingBank?: string;
};

/** What stands in the place of a locked card's data, which isn't even drawn. */
const hidden = { cardNumber: '0000 0000 0', securityCode: '000', validThru: '00/00' };

/** The face of the shopper's lasting card. */
export function VorplaVirtualCard({
  cardNumber = '',
  securityCode = '',
  validThru = '',
  isLoading = false,
  programToken,
  vcToken,
  isVirtualCardLocked = false,
  isVirtualCardReported = false,
  onCopiedCardNumber,
  onCopiedSecurityCode,
  onCopiedValidThrough,
  creditCardStyle,
  width: givenWidth,
  payInFullCardDimensions = false,
  hideCardDetails = false,
  hideLegalText = false,
  isMultiUseCard,
  disableCopyVC,
  issuingBank,
}: Props) {
  const dispatch = useAppDispatch();
  const frameWidth = useFrameWidth();
  // `??` keeps a given width of 0. The legal text follows this width too, while `creditCardStyle`
  // comes later in the style list and can resize the artwork's box alone.
  const width = givenWidth ?? frameWidth - 40;
  // In a frame 390 wide the card is 350 wide and 220.5 high, or 203 with the flatter shape.
  const height = width * (payInFullCardDimensions ? 0.58 : 0.63);
  // Asked for even when the text is hidden, because a hook can't be called conditionally.
  const legalText = useCardLegalText('multi_use_card', issuingBank);
  // The fields below read from `shown` only, so the real values of a locked card reach neither the
  // screen nor the copy handlers. Reading the props directly there would undo this.
  const shown = isVirtualCardLocked ? hidden : { cardNumber, securityCode, validThru };

  // Reached only through the overlay, which is drawn for a locked card alone. `card_alive`
  // therefore goes out as false: it carries the state the card has now, not the one it should get.
  const unlock = () => {
    // Logged before the request goes out, so the click counts whatever becomes of the request.
    GAEventCatalog.InStore.VirtualCard.UnLockClick();
    dispatch(lockUnlockVCRequest({ card_alive: !isVirtualCardLocked, programToken, vcToken }));
  };

  // The order of the checks matters: hidden details win over loading, and both leave out the
  // overlay. The overlay comes last among the children because later ones are drawn on top.
  return (
    <View style={styles.container}>
      <View style={[{ width, height }, creditCardStyle]} fsClass="fs-mask">
        <VorplaVirtualCardImage
          programToken={programToken}
          isMultiUseCard={isMultiUseCard}
          style={StyleSheet.absoluteFill}
        />
        {hideCardDetails ? null : isLoading ? (
          <LoadingDots size={10} color={ColorsV2.white100} style={StyleSheet.absoluteFill} />
        ) : (
          <>
            <CardField title={i18n.t('cardNumber')} left="5%" top="35%" color="contrast">
              <TextDisplay
                text={shown.cardNumber}
                textSize="Body"
                disableCopyVC={disableCopyVC}
                onCopiedTextSnackBarVisible={onCopiedCardNumber}
              />
            </CardField>
            <CardField title={i18n.t('securityCode')} left="5%" top="62%" color="contrast">
              <TextDisplay
                text={shown.securityCode}
                textSize="Subhead"
                disableCopyVC={disableCopyVC}
                onCopiedTextSnackBarVisible={onCopiedSecurityCode}
              />
            </CardField>
            <CardField title={i18n.t('validThru')} left="45%" top="62%" color="contrast">
              <TextDisplay
                text={shown.validThru}
                textSize="Subhead"
                disableCopyVC={disableCopyVC}
                onCopiedTextSnackBarVisible={onCopiedValidThrough}
              />
            </CardField>
            {isVirtualCardLocked && <CardLockOverlay isReported={isVirtualCardReported} onUnlock={unlock} />}
          </>
        )}
      </View>
      {!hideLegalText && legalText && (
        <VorplaTextV2 dynamicType="Caption2" color="info" style={[styles.legal, { width }]}>
          {legalText}
        </VorplaTextV2>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', marginTop: Spacing.EIGTH },
  legal: { marginTop: Spacing.EIGTH + Spacing.FOUR },
});
