/*
 * Lists the trip card in its different states for the examples of the UI. The cases share trips
 * built from exampleTrip, each overriding just what its state needs, and the last case shows the
 * rows by themselves with a link to change the group.
 */
import type { Examples } from 'modules/ui/examples';
import { exampleTrip } from 'modules/booking/example-trip';
import { PricingDetails } from '../checkout/PricingDetails';
import { TripCard, TripDetails } from './TripDetails';
import { TripDetailsRows } from './TripDetailsRows';

/**
 * The sums have to agree: 37.75 to pay now and 20 in cash make the price of 57.75. The discounts,
 * 47.75 and 10, happen to add up to the same amount.
 */
const reduced = exampleTrip({
  isFamilyFriendly: true,
  coupon_code: 'summer10,x-contribution-1,welcome25',
  your_price: 57.75,
  required_payment: 37.75,
  host_cash_amount: 20,
  direct_payment_required: false,
  discounts_details: { ...exampleTrip().discounts_details, regular_coupon_discount: 47.75, referral_discount: 10 },
});
/**
 * Takes the id out, as a preview has none. Without a photo, TripHostHeader falls back to the
 * picture from the page settings.
 */
const { id: _id, ...preview } = exampleTrip({ photo: undefined });
const narrow = { width: 320, maxWidth: '100%' };

export default {
  title: 'Trip',
  cases: {
    'with its price': (
      <TripCard>
        <TripDetails trip={exampleTrip()} label="Instantly Confirmed" />
        <PricingDetails trip={exampleTrip()} />
      </TripCard>
    ),
    'reduced, partly paid in cash': (
      <TripCard>
        <TripDetails trip={reduced} />
        <PricingDetails trip={reduced} />
      </TripCard>
    ),
    'a preview, in little room': (
      <div style={narrow}>
        <TripCard>
          <TripDetails trip={preview} />
          <PricingDetails trip={preview} />
        </TripCard>
      </div>
    ),
    'booked, without a frame': (
      <div style={narrow}>
        <TripDetails trip={exampleTrip({ status: 'CONFIRMED' })} />
      </div>
    ),
    'the group can be changed': <TripDetailsRows start="2027-01-20T06:30" numberOfPeople={1} guestsLink="/guests/" />,
  },
} satisfies Examples;
