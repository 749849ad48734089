/*
 * Holds the bodies and buttons of the notices without any frame, so that the full pages and the
 * online sheet show the same content. What a button does is left to the wrapper.
 */
import { View, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { CatWithSkein } from '@/components/illustrations/CatWithSkein';
import { PageButton } from '@/components/page/PageButton';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { termsAndConditionsOf } from '../model/giftCardHelpers';
import type { GiftCardTerm } from '../model/types';

/**
 * The tab index lets a keyboard reach the text, which has nothing else to focus. If no matching
 * term is found, the text is empty and nothing fails.
 */
export function TermsContent({ terms }: { terms: GiftCardTerm[] }) {
  return (
    <View tabIndex={0}>
      <VorplaTextV2 dynamicType="Body">{termsAndConditionsOf(terms)?.content}</VorplaTextV2>
    </View>
  );
}

export function ProviderGCOutagesStatusContent() {
  return (
    <ViewHeading
      picture={<CatWithSkein width={220} />}
      title={i18n.t('sagas.noGuaranteePurchase.title')}
      text={i18n.t('sagas.noGuaranteePurchase.description')}
    />
  );
}

/**
 * Equal flex gives both buttons the same width, however long their translated titles are.
 */
export function OutageButtons({ onCancel, onContinue }: { onCancel: () => void; onContinue: () => void }) {
  return (
    <View style={styles.pair}>
      <View style={styles.half}>
        <PageButton kind="secondary" title={i18n.t('cancel')} onPress={onCancel} />
      </View>
      <View style={styles.half}>
        <PageButton title={i18n.t('continue')} onPress={onContinue} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row', gap: 12 }, half: { flex: 1 } });
