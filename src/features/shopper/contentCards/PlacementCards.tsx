import type { ComponentProps } from 'react';
import { BrazeContentCards } from './BrazeContentCards';
import type { Placement } from './model/contentCardHelpers';
import { useHandleBrazeContentCardNavigation, usePlacement } from './model/contentCardHooks';

type Props = Omit<ComponentProps<typeof BrazeContentCards>, 'contentCards'> & { placement: Placement };

/** The carousel of one placement, or nothing while it has no cards. It is as wide as the app. */
export function PlacementCards({ placement, ...props }: Props) {
  const { cards, autoScroll } = usePlacement(placement);
  const { handleBrazeContentCardNavigation } = useHandleBrazeContentCardNavigation();
  if (cards.length === 0) return null;
  return (
    <BrazeContentCards
      contentCards={cards}
      autoScroll={autoScroll}
      onPress={handleBrazeContentCardNavigation}
      {...props}
    />
  );
}
