import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';

/** Why the last payment came to nothing. */
export const PaymentError = () => <ValidationError error={useCheckout().payment.error} />;
