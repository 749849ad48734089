/*
 * Shows the note that a gift card can't be refunded, with a link to the terms where there are
 * some, and turns it into a consent box when the feature is on and the parent handles the answer.
 * The parent holds the answer; nothing is remembered here.
 */
import { View, StyleSheet } from 'react-native';
import { useGiftCardRedesignTermsAcknowledgementFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { CheckBox } from '@/components/inputs/CheckBox';
import { LegalText } from '@/components/links/LegalText';
import { Spacing } from '@/components/styles/spacing';
import { termsAndConditionsOf } from '../model/giftCardHelpers';
import type { GiftCardTerm } from '../model/types';

type Props = {
  terms: GiftCardTerm[];
  onTermsAndConditionsPress: () => void;
  acknowledgeTermsValue?: boolean;
  /** With it the note is something to agree to. */
  onAcknowledgeTermsPress?: (isAcknowledged: boolean) => void;
};

export function NonRefundableGiftCard({
  terms,
  onTermsAndConditionsPress,
  acknowledgeTermsValue,
  onAcknowledgeTermsPress,
}: Props) {
  // The hook stands first so that it runs on each render. Behind the handler check it would be
  // skipped at times, which breaks React's rule of hooks.
  const asksForConsent = useGiftCardRedesignTermsAcknowledgementFeature() && !!onAcknowledgeTermsPress;
  const text = i18n.t(
    `checkoutGC.newGC.orderNotes.${asksForConsent ? 'acknowledgeNonRefundableGC' : 'nonRefundableGC'}`,
  );
  // The parts run on as one text, hence the spaces around the middle phrase. Without terms the
  // list is empty and the note stands alone.
  const more = termsAndConditionsOf(terms)
    ? [
        ` ${i18n.t('checkoutGC.newGC.orderNotes.forMoreDetails')} `,
        { text: i18n.t('accordions.title.termsCondition'), onPress: onTermsAndConditionsPress },
      ]
    : [];
  return (
    <View style={styles.row}>
      {asksForConsent && (
        <CheckBox
          accessibilityLabel={text}
          value={acknowledgeTermsValue}
          onChange={onAcknowledgeTermsPress}
        />
      )}
      <LegalText dynamicType="Footnote" parts={[text, ...more]} style={styles.note} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  note: { flex: 1 },
});
