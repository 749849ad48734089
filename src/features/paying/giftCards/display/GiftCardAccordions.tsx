/*
 * Draws the collapsible sections under a gift card: one for each of the card's terms and, when it
 * is gifted, one more with the facts of the gift. GiftCardAccordions picks the sections and passes
 * each to Accordion, which puts an optional text above optional children inside a Collapse. The
 * single facts in them end up in GiftCardAccordionContent, a small title with its value below. The
 * gift facts can also be filled from a form, before there is a sent card. No state is kept here.
 */
import type { ReactNode } from 'react';
import { View, StyleSheet } from 'react-native';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Collapse } from '@/components/select/Collapse';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { DETAILS_TITLE, HOW_TO_USE_TITLE } from '../model/giftCardConstants';
import { amountOnCard, rewriteTermTitles, termTitleOf } from '../model/giftCardHelpers';
import { shownDay } from '../sharing/giftDayHelpers';
import type { GiftCard, SendGiftCardValues } from '../model/types';

export function GiftCardAccordionContent({ title, details }: { title: string; details?: string }) {
  return (
    <View style={styles.fact}>
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {title}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body">{details}</VorplaTextV2>
    </View>
  );
}

/**
 * Both are optional. When both are given, the card wins for the day, recipient and message, while
 * the sender's name is read from the form alone.
 */
type GiftProps = { giftCard?: GiftCard; sendGiftCardValue?: SendGiftCardValues & { senderName?: string } };

/** Who gets a present and when: of a card that was sent, else of the form. */
export function GiftedGiftCardAccordionContent({ giftCard: card, sendGiftCardValue: form }: GiftProps) {
  if (!card && !form) return null;
  // A card's send date goes through shownDay, but the form's is shown as it stands. A card without
  // a date still gets its row, with the title and no value, whereas an empty message drops its row
  // altogether.
  const day = card ? card.share_send_date && shownDay(card.share_send_date) : form?.sendDate;
  const message = card ? card.share_message : form?.message;
  return (
    <View fsClass="fs-mask" style={styles.facts}>
      <GiftCardAccordionContent
        title={i18n.t('sharingGC.giftAccordion.contentInfo.sendDate')}
        details={day}
      />
      <GiftCardAccordionContent
        title={i18n.t('sharingGC.giftAccordion.contentInfo.recipientName')}
        details={card ? card.share_name : form?.recipientName}
      />
      <GiftCardAccordionContent
        title={i18n.t('sharingGC.giftAccordion.contentInfo.recipientEmail')}
        details={card ? card.share_email : form?.recipientEmail}
      />
      {!!form?.senderName && (
        <GiftCardAccordionContent title={i18n.t('sharingGC.label.senderName')} details={form.senderName} />
      )}
      {!!message && <GiftCardAccordionContent title={i18n.t('sharingGC.label.message')} details={message} />}
    </View>
  );
}

/**
 * The status rests on available alone. The purchase day is formatted in UTC, so it doesn't shift
 * with the phone's time zone: a card made at 23:30 UTC on March 5 reads March 5 even where the
 * clock already says March 6.
 */
function DetailsGiftCardAccordionContent({ giftCard }: { giftCard: GiftCard }) {
  return (
    <>
      <GiftCardAccordionContent
        title={i18n.t('accordions.contentInfo.status')}
        details={i18n.t(giftCard.available ? 'active' : 'used')}
      />
      <GiftCardAccordionContent
        title={i18n.t('purchased')}
        details={DateTimeLib.utc(giftCard.creation_time).format('LL')}
      />
      <GiftCardAccordionContent
        title={i18n.t('accordions.contentInfo.initialAmount')}
        details={amountOnCard(giftCard)}
      />
    </>
  );
}

type AccordionProps = { title: string; text?: string; onPress?: () => void; children?: ReactNode };

/**
 * An empty text renders no element at all, so the gap between the facts doesn't open above the
 * children.
 */
export function Accordion({ title, text, onPress, children }: AccordionProps) {
  return (
    <Collapse
      containerStyle={styles.section}
      collapseHeaderProps={{
        headerTitle: title,
        headerTitleProps: { dynamicType: 'Callout' },
        headerContainerStyle: styles.header,
      }}
      onPress={onPress}
      content={
        <View style={[styles.facts, styles.content]}>
          {!!text && (
            <VorplaTextV2 dynamicType="Body" color="info">
              {text}
            </VorplaTextV2>
          )}
          {children}
        </View>
      }
    />
  );
}

export function GiftCardAccordions({ giftCard, isGifted }: { giftCard: GiftCard; isGifted?: boolean }) {
  const { currentPage } = useCurrentTabAndPage();
  const merchantName = giftCard.merchant_doing_business_as;
  // A gifted card leaves out the how-to-use term. The comparison is with the title as the card
  // carries it, before rewriteTermTitles, whereas DETAILS_TITLE below is compared with the
  // rewritten one. A change to either constant has to keep to its own form.
  const terms = giftCard.terms.filter(({ title }) => !isGifted || title !== HOW_TO_USE_TITLE);
  return (
    <View style={styles.list}>
      {terms.map(({ title, content }) => {
        // The rewritten title goes into the event, decides whether the card's details are added,
        // and is turned into the heading by termTitleOf. The React key is the unchanged title, so
        // titles have to be unique within one card.
        const term = rewriteTermTitles(title);
        return (
          <Accordion
            key={title}
            title={termTitleOf(term)}
            text={content}
            onPress={() =>
              GAEventCatalog.GiftCards.GiftCardTermExpanded({ merchantName, term, current_page: currentPage })
            }
          >
            {term === DETAILS_TITLE && <DetailsGiftCardAccordionContent giftCard={giftCard} />}
          </Accordion>
        );
      })}
      {isGifted && (
        <Accordion title={i18n.t('sharingGC.giftAccordion.title.giftInfo')}>
          <GiftedGiftCardAccordionContent giftCard={giftCard} />
        </Accordion>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { borderBottomWidth: 1, borderColor: theme.colors.divider },
  section: { borderTopWidth: 1, borderColor: theme.colors.divider },
  header: { minHeight: 52, paddingHorizontal: 0 },
  content: { paddingBottom: Spacing.SIXTEEN },
  facts: { gap: 12 },
  fact: { gap: Spacing.TWO },
});
