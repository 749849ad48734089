import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Bone, Skeleton } from '@/components/page/Skeleton';

/** The shape of a card that is loading. */
export function InStoreLoadingSkeleton() {
  return (
    <Skeleton>
      <Bone height={(useFrameWidth() - 2 * GUTTER) * 0.6} radius={15} />
      <Bone width="60%" />
      <Bone width="40%" />
    </Skeleton>
  );
}
