/*
 * Shows the fine print for the offer's category in a card that folds open, then scrolls the page
 * down to it. The press notes the new state, and the end of the animation acts on it.
 */
import { type RefObject, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Card } from '@/components/containers/Card';
import { Collapse } from '@/components/select/Collapse';
import { Spacing } from '@/components/styles/spacing';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { EarnOffer } from '../model/types';
import { fineprintOf, type FineprintByLocale } from './offerTexts';

type Props = { offer: EarnOffer; scrollViewRef: RefObject<ScrollView | null> };

/** The small print of this kind of offer. It ends the page, which follows when it opens. */
export function TermsView({ offer, scrollViewRef }: Props) {
  // The cast checks nothing at run time. The texts may be undefined, and a category without any
  // gets the "no fine print" text below.
  const texts = useAppSelector((state) => selectAdminDashRemoteConfig(state).upsideOfferFineprintsByType) as
    FineprintByLocale | undefined;
  // A ref will do, as nothing drawn depends on it. It has to start closed and flip at each press,
  // or the page would scroll on closing.
  const isOpen = useRef(false);
  const text = fineprintOf(texts, offer.offerCategory);
  return (
    <Card hasBorder shadow="none">
      <Collapse
        accessibilityLabel={i18n.t('offerDetails.finePrint')}
        collapseHeaderProps={{ headerTitle: i18n.t('offerDetails.fineprintV2') }}
        content={text || i18n.t('offerDetails.noFinePrint')}
        contentContainerStyle={styles.text}
        onPress={() => {
          isOpen.current = !isOpen.current;
        }}
        onAnimationEnd={() => {
          // At the press itself the page would still have its old height, and the scroll would
          // stop short.
          if (isOpen.current) scrollViewRef.current?.scrollToEnd({ animated: true });
        }}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ text: { marginTop: Spacing.EIGTH, marginBottom: 0 } });
