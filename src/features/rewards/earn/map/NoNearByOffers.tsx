/*
 * Shows the empty state for a place without offers, naming the category if one is given, with a
 * button that leaves the next step to the parent.
 */
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { EmptyState } from '@/components/page/EmptyState';
import { EmptyMap } from './EmptyMap';

type Props = {
  /** A category's code; empty for all. */
  category?: string;
  imageHeight: number;
  imageWidth: number;
  onCTAPress: () => void;
};

/** Nothing around here pays back: look elsewhere. */
export function NoNearByOffers({ category, imageHeight, imageWidth, onCTAPress }: Props) {
  // A code without a translation gives an empty text and so the general title. Further down a
  // space is added only to a kind that has text: "Food" becomes "Food ", while an empty one leaves
  // no stray gap.
  const kind = category ? i18n.t(`offersOfKind.${category}` as TextKey, { defaultValue: '' }) : '';
  return (
    <EmptyState
      picture={<EmptyMap height={imageHeight} width={imageWidth} />}
      title={i18n.t('noNearbyOffers.title', { category: kind && `${kind} ` })}
      text={i18n.t('noNearbyOffers.searchNewLocation')}
      action={{ title: i18n.t('noNearbyOffers.searchALocationCTA'), onPress: onCTAPress }}
    />
  );
}
