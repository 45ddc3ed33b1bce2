/*
 * Shows the guest's review in a read-only field beside a link to Tripadvisor, and copies the text
 * when either is clicked. Both clicks run through the same copy step, which marks the text, writes
 * it to the clipboard and reports the action. A view is reported once, when the section comes near
 * the screen.
 */
import { useEffect, useRef, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './Review.module.css';

interface Props {
  /** The words of the review. */
  review: string;
  tripadvisorReviewLink: string;
}

/**
 * The page category is read at each call, so it is the one that holds at that moment.
 */
const report = (action: string, label: string) => Analytics.track(window.currentPageCategory, action, label);

/** Helps a happy guest to say the same on Tripadvisor: the words are copied on the way there. */
export function TripadvisorReviewSection({ review, tripadvisorReviewLink }: Props) {
  const { t } = useTranslation();
  // The margins widen the watched area by 200px above and at the sides and by 500px below, so the
  // section counts as seen a little before it is on screen.
  const [watch, isSeen] = useInView({ rootMargin: '200px 200px 500px', triggerOnce: true });
  const [isCopied, setIsCopied] = useState(false);
  // The ref sits on the wrapper, so the textarea has to be looked up inside it.
  const field = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (isSeen) report('View', 'Write on TA');
  }, [isSeen]);

  const copy = () => {
    // Marking comes first and doesn't depend on the clipboard. Where navigator.clipboard is
    // undefined the whole chain, then included, is skipped; a refused write ends in the empty
    // handler and no notice appears.
    field.current?.querySelector('textarea')?.select();
    // Where the page may not write to the clipboard, the marked words are there to be copied by hand.
    navigator.clipboard?.writeText(review).then(
      () => setIsCopied(true),
      () => {},
    );
    report('Click', 'Copy review');
  };
  const follow = () => {
    // Not waited for: the link opens in a new tab and this page stays. One click on it reports
    // both the copy and the departure.
    copy();
    report('Click', 'Go to TA review page');
  };
  return (
    <section ref={watch} className={styles.Tripadvisor}>
      <Image src={`${settings.pictures}various/Tripadvisor.png`} width={150} height={70} alt="Tripadvisor" />
      <div ref={field} className={styles.Copy}>
        <AutoGrowTextArea
          readOnly
          initialRows={4}
          aria-label={t('ReviewPage.Suggestions.yourReview')}
          value={review}
          onClick={copy}
        />
        <span role="status" className={styles.Copied}>
          {isCopied && t('ReviewPage.Suggestions.copied')}
        </span>
      </div>
      <ExternalLinkButton href={tripadvisorReviewLink} target="_blank" onClick={follow}>
        {t('ReviewPage.Suggestions.goToTripadvisor')}
        <ChevronIcon width={7} height={12} />
      </ExternalLinkButton>
    </section>
  );
}
