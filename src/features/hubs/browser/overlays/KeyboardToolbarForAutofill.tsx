/*
 * Shows a row of pills for the field that has the focus, each with a value that a press passes to
 * the parent. The kind of field decides which pills there are: contact details and the name come
 * from the profile, while number, expiry and CVV come from a card. The bar fills nothing itself. A
 * hook beside it reports the pills as seen whenever the kind or the card's category changes.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import type { CardField } from '../autofill/fillCard';
import { useCardCategory, useCardsToFill } from '../autofill/useCardToFill';
import { SmallCard } from '../payWith/cards/SmallCard';
import { fullNameOf } from '../scripts/autofillScripts';
import type { AutofillUserDetailType } from '../visitContext';

/**
 * Contact presses name only what to fill, and the parent finds the values. Card presses carry the
 * value along.
 */
type Props = {
  /** What the focused field takes. */
  kind: AutofillUserDetailType;
  onFillContact: (which: 'email' | 'phone' | 'all') => void;
  onFillCard: (field: CardField, value: string) => void;
};

/**
 * Translates the kinds that stand for a card's field into the card's own property names. A new
 * kind of that sort needs an entry here, because the default case of pills looks it up.
 */
const cardFields = { CARD_NUMBER: 'cardNumber', EXPIRY: 'expiry', CVV: 'cvv' } as const;

/** What the focused field could be filled with. A press does it. */
export function KeyboardToolbarForAutofill({ kind, onFillContact, onFillCard }: Props) {
  const profile = useAppSelector(selectProfile);
  const { isMember, hasSingleUseCard, singleUse, lasting } = useCardsToFill();
  // A single-use card goes before the lasting one, and all three card values come from the same
  // card, so number, expiry and CVV fit together.
  const card = hasSingleUseCard ? singleUse : lasting;
  useSeenEvents(kind);

  // Without a value the pill shows the text for "empty" but can still be pressed. The parent
  // learns only "email" or "phone", so it has to cope with a missing value.
  const contact = (which: 'email' | 'phone', value: string | undefined) => (
    <Pill
      label={i18n.t(which === 'email' ? 'webView.fillEmail' : 'webView.fillPhone')}
      text={value || i18n.t('webView.empty')}
      onPress={() => onFillContact(which)}
    />
  );
  const pills = () => {
    switch (kind) {
      case 'ALL_DETAILS':
        return <Pill text={i18n.t('webView.enterContactDetail')} onPress={() => onFillContact('all')} />;
      case 'PHONE_EMAIL':
        return (
          <>
            {contact('email', profile?.email)}
            {contact('phone', profile?.phone)}
          </>
        );
      // The name is the profile's, not the card's, and what the pill shows is exactly what gets
      // filled.
      case 'NAME': {
        const name = fullNameOf(profile);
        return <Pill text={name} onPress={() => onFillCard('fullName', name)} />;
      }
      default: {
        const field = cardFields[kind];
        const value = card[field];
        // Without a value there is no pill, though the bar itself stays.
        if (!value) return null;
        // The prefix is for the eye only: an expiry of "12/30" reads "EXP 12/30", while onFillCard
        // gets "12/30".
        return (
          <Pill
            text={kind === 'EXPIRY' ? `EXP ${value}` : value}
            picture={
              kind === 'CARD_NUMBER' ? <SmallCard type={isMember ? 'multi-use' : 'single-use'} /> : undefined
            }
            onPress={() => onFillCard(field, value)}
          />
        );
      }
    }
  };
  // The scroll view persists taps so that a press reaches the pill at once instead of being spent
  // on dismissing the keyboard.
  return (
    <View accessibilityLabel={i18n.t('webView.fieldToolbar')} fsClass="fs-mask" style={styles.bar}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.row}
      >
        {pills()}
      </ScrollView>
    </View>
  );
}

function useSeenEvents(kind: AutofillUserDetailType): void {
  const category = useCardCategory();
  // What a case returns goes back to React as the effect's cleanup, so these event calls must
  // return nothing or a function.
  useEffect(() => {
    const { UserDetail, CardDetail } = GAEventCatalog.AutoFillWebView;
    switch (kind) {
      case 'ALL_DETAILS':
        return UserDetail.EnterContactInfoPillSeen();
      case 'PHONE_EMAIL':
        // Two events, since this kind shows two pills.
        UserDetail.EnterEmailPillSeen();
        return UserDetail.EnterPhoneNumberPillSeen();
      case 'CARD_NUMBER':
        return CardDetail.AutofillCardNumberPillSeen(category);
      case 'NAME':
        return CardDetail.AutofillNamePillSeen(category);
      case 'EXPIRY':
        return CardDetail.AutofillExpiryPillSeen(category);
      case 'CVV':
        return CardDetail.AutofillCVVNumberPillSeen(category);
    }
  }, [kind, category]);
}

type PillProps = { text: string; label?: string; picture?: React.ReactNode; onPress: () => void };

/**
 * The label is for screen readers only, read out before the text. Without one the accessibility
 * label stays undefined, and the visible text speaks for itself.
 */
const Pill = ({ text, label, picture, onPress }: PillProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label && `${label} ${text}`}
    activeOpacity={0.6}
    onPress={onPress}
    style={styles.pill}
  >
    {picture}
    <VorplaTextV2 dynamicType="Subhead" fsClass="fs-exclude">
      {text}
    </VorplaTextV2>
  </TouchableOpacity>
);

/**
 * The row grows to the bar's width, so a few pills sit in the middle and more of them scroll. A
 * pill's radius of 22 is half its least height of 44, which makes its ends round.
 */
const styles = StyleSheet.create({
  bar: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.dividerV2,
    backgroundColor: theme.colors.card,
  },
  row: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: Spacing.EIGTH,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.FOUR,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: 44,
    paddingHorizontal: Spacing.SIXTEEN,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    borderRadius: 22,
  },
});
