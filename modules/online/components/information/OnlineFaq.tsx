/*
 * Lists the common questions with their answers, each in a native `details` element, so that the
 * browser does the opening and closing without any state here. The elements aren't grouped, which
 * is why opening one leaves the others as they are. `open` keeps the same value for each entry, so
 * a later render doesn't undo what a guest has opened or closed.
 */
import type { ReactNode } from 'react';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './OnlineFaq.module.css';

/**
 * The order matters: the number before a question is its position plus one, so these five show as
 * 1 to 5, and whichever comes first starts open. The question is also the React key, so no two may
 * have the same text. Answers are markup made once, when the module loads; they can't depend on
 * props or hooks unless they become components.
 */
const QUESTIONS: readonly { question: string; answer: ReactNode }[] = [
  {
    question: 'How do I book?',
    answer: (
      <>
        <p>
          <Strong>Choose your experience and your local.</Strong> Have a look at all online experiences and pick what you and your
          friends would enjoy most.
        </p>
        <p>
          <Strong>Book it.</Strong> Choose a date and a time, and pay. Which payment methods you can use depends on the country of
          your payment account.
        </p>
        <p>
          <Strong>Enjoy it online.</Strong> The link to your experience is in the confirmation that we send you by e-mail.
        </p>
      </>
    ),
  },
  {
    question: 'I’ve booked, now what?',
    answer: (
      <>
        <p>You’ll receive an e-mail that confirms your booking, with everything that you need to know.</p>
        <p>
          After that, your host sends you a message with your personal link to the online experience, and tells you what to get
          ready.
        </p>
      </>
    ),
  },
  {
    question: 'Can I chat with my local host beforehand?',
    answer: (
      <>
        <p>Of course! You can send a message to every host with the contact button on their profile.</p>
        <p>
          <Strong>Tip: tell your host what you like.</Strong> In the chat, the two of you can make the experience fit you and your
          friends.
        </p>
      </>
    ),
  },
  {
    question: 'How many people are in an experience?',
    answer: <p>All online experiences are private: it’s you who decides how many people join.</p>,
  },
  {
    question: 'How long does one experience last?',
    answer: <p>That depends on the experience. Most of them last one to two hours.</p>,
  },
];

/** What guests ask. Any number of answers can be open; the first one is from the start. */
export const OnlineFaq = () => (
  <PageContainer className={styles.Container}>
    <h1 className={styles.Title}>
      FAQ - <span>We are here to help</span>
    </h1>
    {QUESTIONS.map(({ question, answer }, at) => (
      <details key={question} className={styles.FAQItem} open={at === 0}>
        <summary className={styles.Question}>
          <b className={styles.QuestionNumber}>{at + 1}</b>
          {question}
          <CloseIcon width={16} height={16} className={styles.OpenCloseIcon} />
        </summary>
        <div className={styles.Answer}>{answer}</div>
      </details>
    ))}
  </PageContainer>
);
