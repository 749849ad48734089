/*
 * Draws one saved card as an expandable row with up to two buttons. Whether the card is the
 * default and whether it may go is settled by the parent, which also gets the item back when a
 * button is pressed.
 */
import { i18n } from '@/core/i18n/i18n';
import { Glyph } from '@/components/icons/Glyph';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { PaymentMethodAccount } from '../model/types';
import { describeCard } from '../model/paymentMethodTexts';
import { ExpandableMethodRow } from './ExpandableMethodRow';
import { PaymentMethodCardButton } from './PaymentMethodCardButton';

type Props = {
  item: PaymentMethodAccount;
  isDefault: boolean;
  onMakePrimaryButtonPress: (item: PaymentMethodAccount) => void;
  onDeleteButtonPress: (item: PaymentMethodAccount, isDefault: boolean) => void;
  /**
   * Governs the badge as well as the button: when false, even a default card has neither. When
   * true, the default has the badge and another card has the button, so the two don't meet in one
   * row.
   */
  showPrimaryButton: boolean;
  /**
   * Left to the parent because it can depend on the other saved methods. False leaves the button
   * out instead of dimming it.
   */
  canDelete: boolean;
};

/** A saved card that opens on a press. */
export function PaymentMethodCard({
  item,
  isDefault,
  onMakePrimaryButtonPress,
  onDeleteButtonPress,
  showPrimaryButton,
  canDelete,
}: Props) {
  const { colors } = useAppTheme();
  return (
    <ExpandableMethodRow
      icon={<Glyph family="FontAwesome" name="credit-card" size={30} color={colors.grayIcon} />}
      title={item.display_name}
      hasDefaultBadge={showPrimaryButton && isDefault}
      actions={
        <>
          {canDelete ? (
            <PaymentMethodCardButton
              title={i18n.t('remove')}
              onPress={() => onDeleteButtonPress(item, isDefault)}
            />
          ) : null}
          {showPrimaryButton && !isDefault ? (
            <PaymentMethodCardButton
              title={i18n.t('makePrimary')}
              onPress={() => onMakePrimaryButtonPress(item)}
            />
          ) : null}
        </>
      }
    >
      <VorplaTextV2 dynamicType="Footnote" color="info" fsClass="fs-exclude">
        {describeCard(item)}
      </VorplaTextV2>
    </ExpandableMethodRow>
  );
}
