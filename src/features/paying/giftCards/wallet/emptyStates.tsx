/*
 * Draws what the wallet shows in place of cards: a picture with a title when a list, a card or a
 * search comes up empty, and placeholder rows while cards are on their way. The components hold no
 * state and fetch nothing; which of them fits is the caller's choice.
 */
import { View, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { EmptySearch } from '@/components/illustrations/EmptySearch';
import { Gift } from '@/components/illustrations/Gift';
import { EmptyState } from '@/components/page/EmptyState';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';

/**
 * The caller words the title and decides where the button leads, while the button's label is
 * fixed.
 */
export function NoPurchasedGiftCard({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <EmptyState
      picture={<Gift width={180} />}
      title={title}
      action={{ title: i18n.t('walletGC.StartShopping'), onPress }}
    />
  );
}

export const NoUsedGiftCard = () => (
  <EmptyState picture={<Gift width={180} />} title={i18n.t('walletGC.NoUsedGC')} />
);

export const NoSuchGiftCard = () => (
  <EmptyState picture={<EmptySearch width={180} />} title={i18n.t('viewGC.notFound')} />
);

/**
 * The 'status' role lets a screen reader tell of the result without the focus moving to it.
 */
export function NothingFound({ search }: { search: string }) {
  return (
    <EmptyState
      role="status"
      picture={<EmptySearch width={180} />}
      title={`${i18n.t('walletGC.searchGC.CouldntFind')} "${search}"`}
      text={i18n.t('walletGC.searchGC.TryDiiferentSpelling')}
    />
  );
}

export function LoadingScreenGiftCard() {
  // The five rows never change order, so their number will do as key.
  return (
    <Skeleton>
      {[0, 1, 2, 3, 4].map((row) => (
        <View key={row} style={styles.row}>
          <Bone width={84} height={53} radius={6} />
          <View style={styles.lines}>
            <Bone width="60%" />
            <Bone width="40%" height={10} />
          </View>
        </View>
      ))}
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: Spacing.EIGTH },
});
