/*
 * Lists the ways to earn an offer and lets the shopper pick one when it is claimed and there are
 * several. The choice lives with the caller: it comes in as `chosen`, a press goes out through
 * onChoose, and the selection moves when the new value comes back. Methods other than the receipt
 * count as card payments and have an info button beside them, which opens a sheet with the linked
 * cards.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { VorplaCardIcon } from '@/components/icons/VorplaCardIcon';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { OfferRedemptionMethod } from '../model/earnConstants';
import type { LinkedCard } from '../model/types';

type Props = {
  /**
   * No method may come twice, as they are the keys of the list. The details screen puts in the
   * card where an offer names none.
   */
  methods: string[];
  /**
   * Undefined is shown like an empty list: the sheet then has the text for no linked cards.
   */
  cardDetails?: LinkedCard[];
  /** Given once the offer is claimed: then the shopper chooses among several. */
  chosen?: string;
  /**
   * Called with the method pressed, even if it is the one already chosen.
   */
  onChoose: (method: string) => void;
};

/** How the service hears of the purchase: from the card, or by a receipt. */
export function RedemptionMethods({ methods, cardDetails, chosen, onChoose }: Props) {
  const isOnlyMethod = methods.length === 1;
  // Takes both a claim and several methods. Two methods with `chosen` undefined are plain texts,
  // the same two with `chosen` set are radio boxes, and a single method stays plain text either
  // way.
  const isChoice = chosen !== undefined && !isOnlyMethod;
  return (
    <View style={styles.list}>
      {isChoice && (
        <View>
          <VorplaTextV2 dynamicType="Callout" accessibilityRole="header">
            {i18n.t('offerDetails.chooseHowToEarn')}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Body" color="info">
            {i18n.t('offerDetails.chooseHowToEarnSubtext')}
          </VorplaTextV2>
        </View>
      )}
      {methods.map((method) => {
        // A method this app doesn't know counts as a card payment too. The details screen splits
        // them the same way, so text and button agree.
        const isCard = method !== OfferRedemptionMethod.RECEIPT;
        // The same texts go into the radio box or stand bare, so a claim changes the frame and not
        // the words.
        const texts = isCard ? <PayWithVorplaMethod isOnlyMethod={isOnlyMethod} /> : <UploadReceiptMethod />;
        return (
          <View key={method} style={styles.method}>
            {isChoice ? (
              <RadioBox
                isSelected={method === chosen}
                onPress={() => onChoose(method)}
                containerStyle={styles.choice}
              >
                {texts}
              </RadioBox>
            ) : (
              texts
            )}
            {isCard && <LinkedCards cards={cardDetails} />}
          </View>
        );
      })}
    </View>
  );
}

function UploadReceiptMethod() {
  return (
    <View style={styles.texts}>
      <VorplaTextV2 dynamicType="Callout">{i18n.t('offerDetails.uploadReceipt')}</VorplaTextV2>
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {i18n.t('offerDetails.uploadReceiptSubtext')}
      </VorplaTextV2>
    </View>
  );
}

/**
 * As one of several it has the chip, on its own the card icon. The icon thus never lands in a
 * radio box: it sits in the method's row, where the texts take up the width it leaves.
 */
function PayWithVorplaMethod({ isOnlyMethod }: { isOnlyMethod: boolean }) {
  return (
    <>
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Callout">{i18n.t('offerDetails.payWithVorplaVC')}</VorplaTextV2>
        {!isOnlyMethod && (
          <Chip
            content={`🚀 ${i18n.t('offerDetails.recommended')}`}
            chipType={CHIP_TYPE.CHIP_LABEL_PURPLE}
            chipTextSize="small"
            textSizeOverride="Caption1"
            style={styles.chip}
          />
        )}
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t('offerDetails.payWithVorplaSubtextV2')}
        </VorplaTextV2>
      </View>
      {isOnlyMethod && <VorplaCardIcon />}
    </>
  );
}

/** Beside the method and not in it, which may be a control itself. */
function LinkedCards({ cards = [] }: { cards?: LinkedCard[] }) {
  // Kept here and not in the list, so opening one sheet doesn't draw the methods again.
  const [isOpen, setOpen] = useState(false);
  const title = i18n.t('offerDetails.linkedCards');
  // The title also names the button for screen readers, which would find no words in an icon. A
  // card without a network logo passes no `left`, and its row has just the icon to show.
  return (
    <>
      <BaseButton
        type="icon"
        icon="info-outline"
        iconSize={18}
        color={theme.colors.lightTitle}
        accessibilityLabel={title}
        onPress={() => setOpen(true)}
        style={styles.info}
      />
      <Sheet isVisible={isOpen} title={title} onClose={() => setOpen(false)}>
        <VorplaTextV2 dynamicType="Body">
          {i18n.t(
            cards.length ? 'offerDetails.payWithVorplaTooltip' : 'offerDetails.payWithVorplaTooltipNone',
          )}
        </VorplaTextV2>
        {cards.map(({ last_four, network_logo_url }) => (
          <Row
            key={last_four}
            icon="credit-card"
            left={
              network_logo_url ? (
                <Image
                  source={network_logo_url}
                  accessibilityLabel=""
                  contentFit="contain"
                  style={styles.logo}
                />
              ) : undefined
            }
            title={`•••• ${last_four}`}
          />
        ))}
      </Sheet>
    </>
  );
}

/**
 * `choice` and `texts` take the width that the info button leaves, so the button keeps to the end
 * of the row. Its box of 44 gives the icon of 18 a margin of 13 on each side, which makes it easy
 * to hit.
 */
const styles = StyleSheet.create({
  list: { gap: Spacing.SIXTEEN },
  method: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  choice: { flex: 1 },
  texts: { flex: 1, gap: Spacing.TWO },
  chip: { alignSelf: 'flex-start' },
  info: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 32, height: 20 },
});
