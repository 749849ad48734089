import { useRouteParams } from '@/navigation/routes/hooks';
import { LongTermLoan } from './LongTermLoan';

/** What the list knows of such a loan is all there is: nothing is loaded. */
export function LongTermLendingView() {
  const { orderDetails, longTermLendingDetails } = useRouteParams<'LongTermLending'>();
  return <LongTermLoan order={orderDetails} loan={longTermLendingDetails} />;
}
