import { StepPage } from '../components/StepPage';
import { BillingAddressForm } from '../components/address/BillingAddressForm';

/** A new shopper's name, phone number and billing address. */
export function BillingAddressView() {
  return (
    <StepPage fsClass="fs-mask">
      <BillingAddressForm />
    </StepPage>
  );
}
