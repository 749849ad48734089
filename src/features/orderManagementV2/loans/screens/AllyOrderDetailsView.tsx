/*
 * Takes the order's id from the route and hands all that useOpenOrder returns to OpenedOrder,
 * which draws it.
 */
import { useRoute } from '@react-navigation/native';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { OpenedOrder } from '../../details/components/OpenedOrder';
import { useOpenOrder } from '../../details/hooks/useOpenOrder';

/** An order that Ally lent the money for. */
export function AllyOrderDetailsView() {
  // The route must be opened with params: destructuring throws without them.
  const { orderUUID } = useRoute().params as { orderUUID: string };
  return (
    <StyledSafeArea edges={['left', 'right']}>
      <OpenedOrder {...useOpenOrder(orderUUID)} />
    </StyledSafeArea>
  );
}
