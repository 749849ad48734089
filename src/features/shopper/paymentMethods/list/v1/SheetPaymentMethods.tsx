/*
 * Lays out the payment methods page: notice, heading, defaults or an empty picture, the other
 * methods, and buttons that stay below the scrolling part. One sheet object ties it together:
 * handlers here and in useSheetEntries open it, and ManagementSheet at the end renders it. Having
 * a saved card or bank account switches the subheading, the middle part and the buttons.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { EmptyPaymentMethods } from '@/components/illustrations/EmptyPaymentMethods';
import { GUTTER } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { DefaultsNotice } from '../DefaultsNotice';
import { StepBody } from '../../common/StepBody';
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
import { DefaultPaymentMethodSection, OtherPaymentMethodSection } from './MethodSections';

/** The first design of the page with a management sheet: for shoppers without the late-saver fee. */
export function SheetPaymentMethods() {
  // The entries are built on this same object, so their handlers and the ones below act on the
  // single ManagementSheet of this page.
  const sheet = useManagementSheet();
  const entries = useSheetEntries(sheet);
  const cards = useAppSelector(selectPaymentCards);
  const prepaidCards = useAppSelector(selectPrepaidCards);
  const banks = useAppSelector(selectBanks);
  // Handed to the sheet only when it exists: without a first default the section calls onAddCard
  // rather than onDownPaymentMethodPress.
  const down = useAppSelector(selectDownDefaultMethod);
  const scheduled = useAppSelector(selectDefaultMethod);
  // The sum leaves out prepaidCards, although those are listed among the other methods below.
  const hasMethods = cards.length + banks.length > 0;
  // Spread into both sections so that they work from the same pair: the accounts given as defaults
  // to one are left out by the other.
  const defaults = { defaultFirstPaymentAccount: down, defaultScheduledPaymentAccount: scheduled };

  // Opens the sheet without an account, at the step where the kind of method is picked. The press
  // is logged first.
  const add = () => {
    GAEventCatalog.PaymentMethodManagementV2.AddPaymentMethodPressed();
    sheet.open('add-new-payment-method', 'select-payment-method-to-add');
  };

  // Calls to open name a flow, a step in it and, where one method is concerned, that account. The
  // scheduled row can be tapped without a default, so its handler branches: an existing one opens
  // its details, a missing one leads to 'set-default'. The sheet sits outside the ScrollView and
  // doesn't scroll with the lists.
  return (
    <>
      <ScrollView fsClass="fs-unmask" contentContainerStyle={styles.content}>
        <DefaultsNotice />
        <StepBody
          heading={i18n.t('defPM')}
          subHeading={i18n.t(hasMethods ? 'defPMSubtitle' : 'noPaymentMethoSubtitle')}
        />
        {hasMethods ? (
          <DefaultPaymentMethodSection
            {...defaults}
            onAddCard={entries.addCard}
            onDownPaymentMethodPress={() =>
              sheet.open('default-downpayment-flow', 'default-downpayment-detail', down)
            }
            onScheduledPaymentMethodPress={() =>
              scheduled
                ? sheet.open('default-scheduled-payment-flow', 'payment-method-detail', scheduled)
                : sheet.open('set-new-default', 'set-default')
            }
          />
        ) : (
          <View style={styles.picture}>
            <EmptyPaymentMethods width={220} />
          </View>
        )}
        <OtherPaymentMethodSection
          {...defaults}
          {...entries.unverifiedBank}
          title={i18n.t('otherPM')}
          accounts={[...cards, ...prepaidCards, ...banks]}
          onAccountPress={(account) => sheet.open('saved-account', 'payment-method-detail', account)}
        />
      </ScrollView>
      <View style={styles.foot}>
        {hasMethods ? (
          <>
            <PageButton kind="secondary" title={i18n.t('setNewDefaultBtn')} onPress={entries.setNewDefault} />
            <PageButton title={i18n.t('addPM')} onPress={add} />
          </>
        ) : (
          <PageButton title={i18n.t('setUpPM')} onPress={() => entries.setUp('card')} />
        )}
      </View>
      <ManagementSheet sheet={sheet} />
    </>
  );
}

/**
 * The scrolling content and the foot use the same GUTTER, which keeps the buttons in line with the
 * boxes above them.
 */
const styles = StyleSheet.create({
  content: { padding: GUTTER, gap: Spacing.SIXTEEN },
  picture: { alignItems: 'center' },
  foot: { padding: GUTTER, gap: Spacing.EIGTH },
});
