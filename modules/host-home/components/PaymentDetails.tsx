/*
 * Explains the two amounts that a host receives for one discounted booking. It takes the booking's
 * payment fields as its props, so the caller can spread the payment straight into it.
 */
import type { Booking } from 'core/records/booking';
import { PriceService } from 'core/prices/price-service';
import { ModalBody } from 'modules/ui/components/layers/Modal';
import { SectionTitle } from 'modules/ui/components/text/SectionTitle';
import styles from './Dialogs.module.css';

/**
 * Taken off its object, getPrettyPrice is called without a this, so it must not come to rely on
 * one.
 */
const { getPrettyPrice } = PriceService;

/** What a host gets of a booking at a discount, part in cash and part from the platform. */
export const PaymentDetails = ({ host_cash_amount, host_transfer_amount_after_booking }: Booking['payment']) => (
  <ModalBody className={styles.Body}>
    <SectionTitle>Payment details</SectionTitle>
    <p>
      Your guest has purchased this experience with a discount. The discounted amount will be paid to your bank account by
      Tavendi.
    </p>
    <p>
      <b>You will receive:</b>
      <br />
      {getPrettyPrice(host_cash_amount)} in cash from your guest. <br />
      {getPrettyPrice(host_transfer_amount_after_booking)} by online transfer from Tavendi.
    </p>
  </ModalBody>
);
