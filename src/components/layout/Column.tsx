import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';

/** Its children one below the other, as far apart as those of a page. */
export function Column({
  gap = Spacing.SIXTEEN,
  ...view
}: {
  gap?: number;
  fsClass?: string;
  children: ReactNode;
}) {
  return <View style={{ gap }} {...view} />;
}
