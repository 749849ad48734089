/*
 * Asks what went wrong at a store and sends the answer as a report. The picked issue and the state
 * of the sending decide together what the sheet shows: the choices with a submit button, the same
 * with an error below them, or the thanks. Both are cleared once the sheet is hidden, so the next
 * opening starts afresh.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useChange } from '@/core/store/useChange';
import { causeOf } from '@/core/http/failureCause';
import { adviceFor } from '@/core/utils/failureAdvice';
import { EmailSent } from '@/components/illustrations/EmailSent';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Alert } from '@/components/messages/Alert';
import { EmptyState } from '@/components/page/EmptyState';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { type ProductIssue, reportProductIssue } from '@/features/stores/products/model/productsApi';
import type { ProductStore } from '@/features/stores/products/model/productTypes';

type IssueType = ProductIssue['issue_type'];

/**
 * The first of each pair is the value sent to the server, the second the key of its label. The
 * choices appear in this order.
 */
const ProductIssues: [IssueType, TextKey][] = [
  ['product_is_out_of_stock', 'productIssues.outOfStock'],
  ['error_loading_page', 'productIssues.errorLoadingPage'],
  ['incorrect_pricing', 'productIssues.incorrectPricing'],
  ['incorrect_image', 'productIssues.incorrectImage'],
  ['redirected_to_wrong_product', 'productIssues.wrongProductRedirect'],
];

type Props = {
  isVisible: boolean;
  productStore: ProductStore;
  onModalClose: () => void;
  onReported: () => void;
};

/** It thanks only for a report that has arrived. */
export function ReportProductIssueModal({ isVisible, productStore, onModalClose, onReported }: Props) {
  // Undefined until a choice is made, which keeps the submit button disabled.
  const [issue, setIssue] = useState<IssueType>();
  const report = useChange(
    async (issue_type: IssueType) => {
      // The product and the store entry have separate ids and the report needs both: `product_id`
      // is the product, `id` the entry of this store.
      await reportProductIssue({
        product_id: productStore.product_id,
        product_store_id: productStore.id,
        issue_type,
      });
      // A fixed value marks success whatever the server answers. A failed request throws before
      // this line, so `isSent` stays false, the choice is kept and the shopper can submit again.
      return 'sent' as const;
    },
    { onSuccess: onReported },
  );
  const isSent = report.data === 'sent';
  const question = i18n.t('productIssues.whatWentWrong');

  return (
    <Sheet
      isVisible={isVisible}
      title={question}
      isTitleHidden={isSent}
      onClose={onModalClose}
      onModalHide={() => {
        // The reset waits for the hiding instead of happening in onClose. Otherwise the thanks
        // would turn back into the question while the sheet is still in view.
        setIssue(undefined);
        report.reset();
      }}
      foot={
        !isSent && (
          <PageButton
            title={i18n.t('productIssues.submit')}
            disabled={!issue}
            isLoading={report.isPending}
            onPress={() => issue && void report.mutate(issue)}
          />
        )
      }
    >
      {isSent ? (
        <EmptyState
          role="status"
          picture={<EmailSent width={180} />}
          title={i18n.t('productIssues.thanksForSharing')}
          text={`${i18n.t('productIssues.wantToShareMore')} ${i18n.t('productIssues.reportIssue')}`}
        />
      ) : (
        <View role="radiogroup" aria-label={question}>
          {ProductIssues.map(([type, label]) => (
            <RadioBox
              key={type}
              title={i18n.t(label)}
              isSelected={type === issue}
              onPress={() => setIssue(type)}
              containerStyle={styles.choice}
            />
          ))}
        </View>
      )}
      {report.error && (
        <Alert
          color="error"
          subTitle={`${i18n.t('productIssues.failed')} ${adviceFor(causeOf(report.error))}`}
        />
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({ choice: { minHeight: 48, alignItems: 'center' } });
