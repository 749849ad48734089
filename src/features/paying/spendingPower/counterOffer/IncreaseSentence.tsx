/*
 * Sets the formatted amount between two translated halves, `body1` and `body2`, both read from the
 * group that `texts` names.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  texts: 'counterOfferBottomSheet' | 'spendingPowerIncreaseBanner';
  cents: number;
  style?: StyleProp<TextStyle>;
};

/** A sentence with the increase in bold. */
export function IncreaseSentence({ texts, cents, style }: Props) {
  // JSX drops the line breaks between children, so the explicit spaces keep the amount apart from
  // the words.
  return (
    <VorplaTextV2 dynamicType="Body" style={style}>
      {i18n.t(`${texts}.body1`)}{' '}
      <VorplaTextV2 dynamicType="Body" fontWeight="bold">
        {i18n.formatCents(cents)}
      </VorplaTextV2>{' '}
      {i18n.t(`${texts}.body2`)}
    </VorplaTextV2>
  );
}
