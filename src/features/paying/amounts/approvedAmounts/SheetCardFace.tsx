import { VorplaVirtualCard } from '@/features/paying/virtualCards/card/VorplaVirtualCard';
import type { MultiUseCardFace } from '@/features/paying/cardTab/model/useMultiUseCardFace';

export type SheetCardProps = MultiUseCardFace & { showVirtualCard: boolean };

/** The lasting card in a sheet, once there is one. */
export function SheetCardFace({ cards, showVirtualCard, ...card }: SheetCardProps) {
  return showVirtualCard && cards.length > 0 && card.programToken ? <VorplaVirtualCard {...card} /> : null;
}
