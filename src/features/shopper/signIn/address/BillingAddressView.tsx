import { StepPage } from '../common/StepPage';
import { BillingAddressForm } from './BillingAddressForm';

/** A new shopper's name, phone number and billing address. */
export function BillingAddressView() {
  return (
    <StepPage fsClass="fs-mask">
      <BillingAddressForm />
    </StepPage>
  );
}
