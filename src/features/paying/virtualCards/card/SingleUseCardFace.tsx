/*
 * Draws the face of a single-use card in layers inside its parent: the artwork lies at the bottom,
 * and the fields and the pill are placed over it by percentages of the card's size. The usage type
 * is worked out once from `cardInfo` and handed to both the artwork and the pill, so the two agree
 * on whose logo is due. The face keeps no state of its own; the fields do the copying and report
 * back through the `onCopied…` callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { VirtualCardPurchaseRequest } from '../model/types';
import { formattedHiddenShortCardNumber } from '@/features/shopper/paymentMethods/model/paymentMethodHelpers';
import { theme } from '@/components/styles/theme';
import { CardField } from './CardField';
import { SingleUseCardPill } from './SingleUseCardPill';
import { VirtualCardInfoText } from './VirtualCardInfoText';
import { VorplaVirtualCardImage } from './VorplaVirtualCardImage';

export type SingleUseCardFaceProps = {
  /**
   * Missing texts become empty strings, so a field keeps its title while its value isn't there.
   */
  cardHolderName?: string;
  cardNumber?: string;
  securityCode?: string;
  validThru?: string;
  /**
   * Has no effect with `onlyShowLastDigits`, where the number is plain text without a long press.
   */
  onCopiedCardNumber?: () => void;
  onCopiedSecurityCode?: () => void;
  onCopiedValidThrough?: () => void;
  /**
   * Feeds the pill and decides the usage type. Without it the card counts as one for any use.
   */
  cardInfo?: VirtualCardPurchaseRequest;
  /** For lists: no code, no date, and of the number only the end. */
  onlyShowLastDigits?: boolean;
  /** What the card can still spend, in cents. */
  singleUseValue?: number;
  /**
   * Reaches the number, the code and the date. The holder's name is plain text and can't be copied
   * either way.
   */
  disableCopyVC?: boolean;
  /** The artwork alone. */
  hideCardDetails?: boolean;
  /**
   * Becomes the pill's `hasGreyPill`, so it changes nothing where the white pill is drawn.
   */
  showSingleUseCardPill?: boolean;
  isInstoreSingleUseCard?: boolean;
  /**
   * Keeps the wordmark on the artwork of a card that is bound to one kind of use.
   */
  showVorplaLogoOnSUCPlaceholder?: boolean;
};

/** What is drawn on a single-use card. It fills its parent. */
export function SingleUseCardFace(card: SingleUseCardFaceProps) {
  // The empty default also lets `cardNumber.slice(-4)` below run without a number. '4000 0012 3456
  // 2048' gives '2048' there, and an empty string stays empty.
  const { cardHolderName = '', cardNumber = '', securityCode = '', validThru = '', cardInfo } = card;
  // A missing `cardInfo` and a null or missing `display_usage_type` both count as 'any'. With
  // 'online' or 'in_store' this is false.
  const isAnyUsageType = (cardInfo?.virtual_card.display_usage_type ?? 'any') === 'any';
  // Spread into each field that can be copied, so that they can't differ in colour or in whether
  // copying is on.
  const field = { isSingleUseCard: true, disableCopyVC: card.disableCopyVC };
  return (
    <View style={StyleSheet.absoluteFill} fsClass="fs-mask">
      <VorplaVirtualCardImage
        isSingleUseCard
        isAnyUsageType={isAnyUsageType}
        showVorplaLogoOnSUCPlaceholder={card.showVorplaLogoOnSUCPlaceholder}
        style={[StyleSheet.absoluteFill, styles.edge]}
      />
      {!card.hideCardDetails && (
        <>
          {ConfigMap.isUserCA() && (
            <VorplaTextV2 dynamicType="Caption2" allowFontScaling={false} style={styles.canada}>
              {i18n.t('vorplaVirtualCard.onlyInCanada')}
            </VorplaTextV2>
          )}
          <CardField title={i18n.t('vorplaVirtualCard.cardHolder')} left="5%" top="35%" color="default">
            <VorplaTextV2 dynamicType="Subhead" allowFontScaling={false} fsClass="fs-exclude">
              {cardHolderName}
            </VorplaTextV2>
          </CardField>
          <CardField title={i18n.t('cardNumber')} left="5%" top="55%" color="default">
            {card.onlyShowLastDigits ? (
              <VorplaTextV2 dynamicType="Subhead" allowFontScaling={false} fsClass="fs-exclude">
                {formattedHiddenShortCardNumber(cardNumber.slice(-4))}
              </VorplaTextV2>
            ) : (
              <VirtualCardInfoText
                {...field}
                text={cardNumber}
                textProps={{ dynamicType: 'Subhead' }}
                onCopiedTextSnackBarVisible={card.onCopiedCardNumber}
              />
            )}
          </CardField>
          {!card.onlyShowLastDigits && (
            <>
              <CardField title={i18n.t('securityCode')} left="5%" top="75%" color="default">
                <VirtualCardInfoText
                  {...field}
                  text={securityCode}
                  textProps={{ dynamicType: 'Subhead' }}
                  onCopiedTextSnackBarVisible={card.onCopiedSecurityCode}
                />
              </CardField>
              <CardField title={i18n.t('validThru')} left="42%" top="75%" color="default">
                <VirtualCardInfoText
                  {...field}
                  text={validThru}
                  textProps={{ dynamicType: 'Subhead' }}
                  onCopiedTextSnackBarVisible={card.onCopiedValidThrough}
                />
              </CardField>
            </>
          )}
          <View style={styles.pill}>
            <SingleUseCardPill
              cardInfo={cardInfo}
              isAnyUsageType={isAnyUsageType}
              isInstoreSingleUseCard={card.isInstoreSingleUseCard}
              hasGreyPill={card.showSingleUseCardPill}
              valueInCents={card.singleUseValue}
            />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The percentages refer to the card, but the pill's left edge is fixed. The wordmark starts at 5%
 * and is 92 wide, so on a card 335 wide it ends at about 109, just before the pill's 112.
 * `flex-end` keeps a short pill at the right edge.
 */
const styles = StyleSheet.create({
  // Tells apart cards that lie over each other.
  edge: { borderWidth: 1, borderColor: theme.colors.border },
  canada: { position: 'absolute', left: '5%', top: '24%' },
  // The logo is beside it.
  pill: { position: 'absolute', left: 112, right: Spacing.SIXTEEN, top: '10%', alignItems: 'flex-end' },
});
