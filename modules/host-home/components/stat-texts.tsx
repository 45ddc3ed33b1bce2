/*
 * Builds the words that go with the three figures on the host dashboard. Each entry has the same
 * shape, an advice for a good and for a warning verdict plus an explanation, and the dashboard
 * spreads the entry straight into a StatCard, so the names advice and explanation have to match
 * that card's props. The keys good and warning are the verdict's own values, and a verdict that
 * isn't known yet has no text here. The first name is used only in the good advice on response
 * time and on cancels, yet the whole object is built anew on each call.
 */
import { Link } from 'modules/ui/components/buttons/Link';
import { Emoji } from 'modules/ui/components/text/Emoji';

/**
 * One element, made when the module loads and placed in all three good advices. React elements are
 * immutable, so the same one can stand in several places at once. It can live outside the function
 * because it doesn't depend on the host's name; anything that does has to be built inside
 * getStatTexts.
 */
const thumbUp = <Emoji label="Thumb up">👍</Emoji>;

/** What a host is told about each figure: advice by how it stands, and what it means. */
export const getStatTexts = (firstName: string) => ({
  reviewScore: {
    advice: {
      good: (
        <>
          {thumbUp} <b>Keep up the great work!</b> Your guests have been really happy with you.
        </>
      ),
      warning: (
        <>
          <b>Look out.</b> Your current review score is below average. Always aim to give each guest a truly memorable experience
          and write a message in the chat to ask for their review.
        </>
      ),
    },
    explanation: (
      <>
        <p>
          <b>This metric shows you your all-time review score.</b>
        </p>
        <p>
          Reviews are important & help you to stand out! The higher your review score and number of reviews are, the more chances
          you have to get booked.
        </p>
        <p>
          Tavendi always sends guests notifications & reminders to write reviews for you. However, we noticed it works best if
          hosts ask for a review directly.
        </p>
        <p>
          <b>Tip: </b>Send your guests a thank you message for a great time together via the Tavendi chat, and use this to remind
          them to write you a review.
        </p>
      </>
    ),
  },
  responseTime: {
    advice: {
      good: (
        <>
          {thumbUp} <b>Awesome work {firstName}!</b> Your response time is shorter than average.
        </>
      ),
      warning: (
        <>
          <b>Look out.</b> Your current response time is too high. Your guests will be happier with a more prompt reply. <br />
          <b>Tip:</b> turn on your app push notifications to never miss a thing!
        </>
      ),
    },
    explanation: (
      <>
        <p>
          <b>This metric shows you how long it takes you on average to write the first reply to a guest.</b>
        </p>
        <p>
          A wise person once said: "Reply unto others as you would have them reply to you." These wise persons are the most
          successful Tavendi hosts!
        </p>
        <p>
          The faster you reply to the guests' very first message to you, the more comfortable they will feel having you as a host.
        </p>
        <p>
          <b>Tip:</b> set a moment during the day to reply to your customers, as a lot of top hosts do. Make sure to also activate
          your push notifications in the app: this way, you’ll never miss a thing!
        </p>
      </>
    ),
  },
  cancels: {
    advice: {
      good: (
        <>
          {thumbUp} <b>You are the best {firstName}!</b> You're a host guests truly can rely on.
        </>
      ),
      warning: (
        <>
          <b>Look out.</b> No one likes to be canceled on. Of course things can happen, but prevent future issues by{' '}
          <Link to="/host-agenda/">updating your availability.</Link>
        </>
      ),
    },
    explanation: (
      <>
        <p>
          <b>This metric shows you the amount of cancelations or transfers in the current month.</b>
        </p>
        <p>
          Let’s face it: no one likes to be cancelled on. Cancelling or transferring your booking to another host have a direct
          negative effect on your host income and performance on the website. So it’s a lose-lose situation for both you and your
          guests!
        </p>
        <p>
          Of course we understand things might happen, but we strongly recommend to minimize your cancellations and transfers.
        </p>
        <p>
          <b>Tip: </b>Keep <Link to="/host-agenda/">your agenda</Link> up-to-date frequently to prevent issues.
        </p>
      </>
    ),
  },
});
