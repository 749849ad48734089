/*
 * Wraps the shared notice contents in full pages with a header and a back arrow. Each page has the
 * one way back that its caller hands in, and the outage page adds a way on to the purchase.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { backAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import type { GiftCardTerm } from '../model/types';
import { HowToUseGiftCardContent } from './HowToUseGiftCardContent';
import { OutageButtons, ProviderGCOutagesStatusContent, TermsContent } from './noticeContents';

// The notices as pages of a purchase for a store's till.

type Back = { onGoBack: () => void };

export function TermsAndConditionFullScreen({ terms, onGoBack }: Back & { terms: GiftCardTerm[] }) {
  return (
    <Page header={{ title: i18n.t('accordions.title.termsCondition'), actionLeft: backAction(onGoBack) }}>
      <TermsContent terms={terms} />
    </Page>
  );
}

/**
 * Takes out onGoBack and hands the rest on untouched. As the props are derived from the content's
 * own, a prop that becomes required there is required of this page's callers too.
 */
export function HowToUseGiftCardFullScreen({
  onGoBack,
  ...content
}: Back & ComponentProps<typeof HowToUseGiftCardContent>) {
  return (
    <Page header={{ title: i18n.t('checkoutGC.howToUseGC.title'), actionLeft: backAction(onGoBack) }}>
      <HowToUseGiftCardContent {...content} />
    </Page>
  );
}

type OutageProps = Back & { title: string; onContinueShopping: () => void };

/**
 * Cancel and the header's arrow do the same thing here: both call onGoBack.
 */
export function ProviderGiftCardOutagesStatusFullScreen({
  title,
  onGoBack,
  onContinueShopping,
}: OutageProps) {
  return (
    <Page
      fsClass="fs-unmask"
      header={{ title, actionLeft: backAction(onGoBack) }}
      foot={<OutageButtons onCancel={onGoBack} onContinue={onContinueShopping} />}
      contentStyle={styles.middle}
    >
      <ProviderGCOutagesStatusContent />
    </Page>
  );
}

const styles = StyleSheet.create({ middle: { justifyContent: 'center' } });
