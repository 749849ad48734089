import { useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import {
  type CardValues,
  clickRadioButtonScript,
  injectCardDetailsScript,
  injectCardExpiryScript,
  injectCardNumberScript,
  injectCVVNumberScript,
  injectUserCompleteDetailScript,
  injectUserEmailScript,
  injectUserNameScript,
  injectUserNumberScript,
} from '../scripts/autofillScripts';
import type { PageSite } from '../scripts/pageTypes';
import { useVisit } from '../visitContext';
import type { CardAutofillConfig } from '../model/autofillTypes';
import { awaitCardForm } from './pendingFill';
import { findTrustedSite } from './siteHelpers';
import { useMerchantConfig } from './useMerchantConfig';

/** The store's payment options take a moment to bring up the form. */
const FORM_OPENS_WITHIN = 1500;

const cardFields = {
  cardNumber: ['cardNumberFieldSelector', injectCardNumberScript],
  fullName: ['fullNameFieldSelector', injectUserNameScript],
  expiry: ['expiryFieldSelector', injectCardExpiryScript],
  cvv: ['cvvFieldSelector', injectCVVNumberScript],
} as const;

export type CardField = keyof typeof cardFields;

/**
 * The one door through which the shopper's data gets into a store's page, to be called when the shopper presses. Each
 * time it looks anew whose page is in front, and the script looks again in the page itself: it may have moved on.
 * Every function answers whether something was filled in.
 */
export function useFillCard() {
  const { page, merchant } = useVisit();
  const profile = useAppSelector(selectProfile);
  const config = useMerchantConfig(merchant);

  function fill(makeScript: (site: PageSite) => string, isCard = true): boolean {
    const site = findTrustedSite(config, page.url());
    if (!site) return false;
    const inject = isCard && config?.card?.iFrameUrl ? page.injectInTopFrame : page.inject;
    inject(makeScript(site));
    return true;
  }

  return {
    /** The whole form. */
    fillCard(card: CardValues): boolean {
      const selectors: CardAutofillConfig = config?.card ?? {};
      if (!Object.values(cardFields).some(([selector]) => selectors[selector])) return false;
      const fillForm = () => fill((site) => injectCardDetailsScript(site, selectors, card, profile));
      if (selectors.iFrameUrl || !selectors.radioButtonSelector) return fillForm();

      const isOpening = fill(() => clickRadioButtonScript(selectors));
      if (isOpening) {
        awaitCardForm(fillForm);
        setTimeout(fillForm, FORM_OPENS_WITHIN);
      }
      return isOpening;
    },

    fillCardField(field: CardField, value: string): boolean {
      const [name, makeScript] = cardFields[field];
      const selector = config?.card?.[name];
      return !!selector && fill((site) => makeScript(site, value, selector));
    },

    /** The shopper's own e-mail address, phone number, or both with the name. */
    fillContact(which: 'email' | 'phone' | 'all'): boolean {
      const selectors = config?.contact;
      if (!selectors) return false;
      const { emailOrPhoneNumberFieldSelector: either } = selectors;
      return fill((site) => {
        if (which === 'email')
          return injectUserEmailScript(site, selectors.emailFieldSelector ?? either, profile);
        if (which === 'phone')
          return injectUserNumberScript(site, selectors.phoneNumberFieldSelector ?? either, profile?.phone);
        return injectUserCompleteDetailScript(site, selectors, profile, profile?.phone);
      }, false);
    },
  };
}
