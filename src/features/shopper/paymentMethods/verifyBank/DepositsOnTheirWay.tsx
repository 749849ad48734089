/*
 * Tells the shopper that the deposits are coming and which method pays until then, with one button
 * that calls `onDone`. It keeps no state and starts nothing itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BankLink } from '@/components/illustrations/BankLink';
import { PageButton } from '@/components/page/PageButton';
import { StepBody } from '../common/StepBody';
import type { PaymentMethodAccount } from '../model/types';

type Props = {
  /** Pays meanwhile. */
  card?: PaymentMethodAccount;
  onDone: () => void;
  children?: ReactNode;
};

export function DepositsOnTheirWay({ card, onDone, children }: Props) {
  // A card is named by its institution and short id; without one a general sentence takes its
  // place. Either way it follows the fixed text in the same subheading.
  const meanwhile = card
    ? i18n.t('AddBankBottomSheet.successSheet.initialFlowSubText', {
        institutionName: card.institution_name,
        shortId: card.account_short_id,
      })
    : i18n.t('AddBankBottomSheet.successSheet.subText2');
  // The inner `StepBody` holds only the texts; `children` come below the button.
  return (
    <StepBody>
      <View style={styles.picture}>
        <BankLink width={160} />
      </View>
      <StepBody
        heading={i18n.t('AddBankBottomSheet.successSheet.heading')}
        subHeading={`${i18n.t('AddBankBottomSheet.successSheet.subText')} ${meanwhile}`}
      />
      <PageButton title={i18n.t('AddBankBottomSheet.successSheet.button')} onPress={onDone} />
      {children}
    </StepBody>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
