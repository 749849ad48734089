/*
 * Lays out one benefit of a tier as a page row; without onPress the row gets no press handler.
 */
import { Row } from '@/components/page/Row';
import type { PaymentStreakBenefit } from '../model/types';

type Props = { benefit: PaymentStreakBenefit; onPress?: () => void };

export const BenefitRow = ({ benefit: { icon, title, subText }, onPress }: Props) => (
  <Row icon={icon} title={title} subtitle={subText} onPress={onPress} />
);
