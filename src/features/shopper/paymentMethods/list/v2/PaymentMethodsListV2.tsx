/*
 * Draws the shopper's saved payment methods from the store: the two defaults first, then the bank
 * accounts, then cards and prepaid cards in one list, or a single notice when nothing is saved.
 * The page and the ManagementSheet under it share one sheet object, so a press here names a flow
 * and a first step, and the sheet draws that step. The page itself changes no method; it starts
 * flows and redraws when the selected parts of the store change.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { RowLine } from '../../common/MethodBox';
import { DefaultsNotice } from '../DefaultsNotice';
import { ManagementSheet } from '../../managementSheet/ManagementSheet';
import { useManagementSheet } from '../../model/managementSheet/useManagementSheet';
import { useSheetEntries } from '../../managementSheet/useSheetEntries';
import {
  selectBanks,
  selectDefaultMethod,
  selectDownDefaultMethod,
  selectPaymentCards,
  selectPrepaidCards,
} from '../../model/paymentMethodSelectors';
import { AddFirstCardNotice } from './AddFirstCardNotice';
import { DefaultPaymentMethodSection } from './DefaultPaymentMethodSection';
import { OtherPaymentMethodSection } from './OtherPaymentMethodSection';

/** The two defaults, then all other methods. Whatever is pressed opens the management sheet. */
export function PaymentMethodsListV2() {
  const sheet = useManagementSheet();
  const entries = useSheetEntries(sheet);
  const cards = useAppSelector(selectPaymentCards);
  const prepaidCards = useAppSelector(selectPrepaidCards);
  const banks = useAppSelector(selectBanks);
  const down = useAppSelector(selectDownDefaultMethod);
  const scheduled = useAppSelector(selectDefaultMethod);

  // Spread into the section of defaults and into both lists below it, so the three work from the
  // same pair of accounts.
  const defaults = { defaultFirstPaymentAccount: down, defaultScheduledPaymentAccount: scheduled };
  // The two candidate lists are added up, so one candidate for either default is enough: 0 + 1
  // shows the button, 0 + 0 leaves it out.
  const hasChoice = sheet.downCandidates.length + sheet.scheduledCandidates.length > 0;

  return (
    <>
      <ScrollView fsClass="fs-unmask" contentContainerStyle={styles.content}>
        {cards.length + prepaidCards.length + banks.length === 0 ? (
          <AddFirstCardNotice handleAddCard={() => entries.setUp('card')} />
        ) : (
          <>
            <DefaultsNotice />
            <View style={styles.header}>
              <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.title}>
                {i18n.t('defPM')}
              </VorplaTextV2>
              {hasChoice ? (
                <VorplaButtonsV2
                  buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
                  buttonSize="small"
                  title={i18n.t('setNewDefaultBtn')}
                  onPress={entries.setNewDefault}
                />
              ) : null}
            </View>
            <DefaultPaymentMethodSection
              {...defaults}
              onAddDefaultPaymentMethod={entries.setUp}
              onDownPaymentMethodPress={() => sheet.open('down_payment_actions', 'actions', down)}
              onScheduledPaymentMethodPress={() =>
                sheet.open('scheduled_payment_actions', 'sp-actions', scheduled)
              }
            />
            <RowLine />
            <OtherPaymentMethodSection
              {...defaults}
              {...entries.unverifiedBank}
              isBankList
              title={i18n.t('bankAccountPM')}
              accounts={banks}
              onAddPaymentPress={() => sheet.open('add-new-payment-method', 'add-bank')}
              onAccountPress={(bank) => {
                // Logged before the sheet opens, and for bank accounts alone; pressing a card
                // opens its actions without an event from here.
                GAEventCatalog.LateSaverFee.BankPaymentMethod.ModalShown();
                // The arguments are the flow, the step it starts at and the method that was
                // pressed. The steps branch on the first two names, so they have to match those in
                // the switch of ManagementSheet and in CardStep and BankStep.
                sheet.open('bank_account_actions', 'bank-account-actions', bank);
              }}
            />
            <RowLine />
            <OtherPaymentMethodSection
              {...defaults}
              isCardList
              title={i18n.t('cardsPM')}
              accounts={[...cards, ...prepaidCards]}
              onAddPaymentPress={entries.addCard}
              onAccountPress={(card) => sheet.open('card_actions', 'card-actions', card)}
            />
          </>
        )}
      </ScrollView>
      <ManagementSheet sheet={sheet} />
    </>
  );
}

/**
 * The title asks for 150 before the row is shared out, and the row may wrap. In a row 300 wide, a
 * button of 200 doesn't fit beside it and moves to the next line, rather than squeezing the title
 * to 100.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: GUTTER, gap: Spacing.SIXTEEN },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.EIGTH },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
});
