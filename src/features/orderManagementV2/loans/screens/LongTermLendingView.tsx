import { useRoute } from '@react-navigation/native';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import type { LongTermLendingDetails, Order } from '../../types';
import { LongTermLoan } from '../components/LongTermLoan';

type Params = { orderDetails: Order; longTermLendingDetails: LongTermLendingDetails };

/** What the list knows of such a loan is all there is: nothing is loaded. */
export function LongTermLendingView() {
  const { orderDetails, longTermLendingDetails } = useRoute().params as Params;
  return (
    <StyledSafeArea edges={['left', 'right']}>
      <LongTermLoan order={orderDetails} loan={longTermLendingDetails} />
    </StyledSafeArea>
  );
}
