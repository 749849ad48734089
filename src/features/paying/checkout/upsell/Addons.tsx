/*
 * Offers delivery cover as a switch, with a note on its price and terms. The offer and the
 * shopper's choice both live in the checkout session: the switch dispatches a new selection, and
 * the changed state then decides which note is shown. The seal drawn here is also used in the
 * order summary.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { Spacing } from '@/components/styles/spacing';
import { ConfigMap } from '@/core/config/configMap';
import { setAddonSelection } from '../model/checkoutActions';
import { AddonProviders } from '../model/checkoutConstants';
import { TermsLink } from '../form/TermsLink';
import { Note, SwitchRow, Rule } from '../form/pieces';
import { useCheckoutSession, useCheckoutState } from '../flow/checkoutSession';
import { useFormatMoney } from '../money/useFormatMoney';

/**
 * The drawing is 32 by 33 units, so in a square of the given size it is scaled to fit without
 * distortion. It is hidden from screen readers because a title or label stands next to it.
 */
export function SealLogo({ size = 24 }: { size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 32 33" aria-hidden>
      <Circle cx={16} cy={16.5} r={16} fill="#645AFF" />
      <Path d="M16 7l8 3v6c0 5-3.4 8.6-8 10-4.6-1.4-8-5-8-10v-6z" fill="#FFFFFF" />
      <Path d="M12.5 16.5l2.5 2.5 4.5-5" stroke="#645AFF" strokeWidth={2} fill="none" />
    </Svg>
  );
}

/** What partners offer with the order. So far only one does. */
export function Addons() {
  const { dispatch } = useCheckoutSession();
  const { availableAddons, addonSelection } = useCheckoutState();
  const money = useFormatMoney();
  // Add-ons of other providers are ignored, even when they are available. Without this one the
  // section disappears; the early return comes after the hooks, which must run in the same order
  // on every render.
  const addon = availableAddons.find(({ provider }) => provider === AddonProviders.Seel);
  if (!addon) return null;
  // A provider with no entry in the selection counts as off, so the cover is never shown as chosen
  // by default. On a change the old selection is spread first, which keeps the choices for other
  // providers.
  const isSelected = addonSelection[addon.provider] === true;
  const amount = money(addon.amount_in_cents);
  // Built once because both notes end up with the same link: the consent wording when the cover is
  // on, and the offer wording when it is off.
  const terms = (
    <TermsLink event="seel_terms_link" url={ConfigMap.getCurrent().legalUrls.seelTermsUrl}>
      Seel terms
    </TermsLink>
  );
  return (
    <Card contentStyle={styles.card}>
      <SwitchRow
        icon={<SealLogo />}
        title={i18n.t('checkout.deliveryCoverBy')}
        testID="seel-toggle"
        isOn={isSelected}
        onChange={(isOn) => dispatch(setAddonSelection({ ...addonSelection, [addon.provider]: isOn }))}
      />
      <Rule />
      {isSelected ? (
        <Note>
          I agree to add&nbsp;{amount}&nbsp;to my Down Payment today and agree to the {terms}. Seel is not
          directly affiliated with Vorpla.
        </Note>
      ) : (
        <Note>
          {i18n.t('checkout.deliveryCoverOffer', { amount })} {terms}
        </Note>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: Spacing.EIGTH } });
