/*
 * Holds the words about a host that the card and the large presentation have in common. The
 * greeting takes its hello from the country of the experience, not from the host's languages. The
 * line with the stars is a button: it sends a message over the review scroll bus and doesn't
 * scroll by itself.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { getReviewsText } from 'modules/experience/experience-texts';
import { reviewScrollBus } from 'modules/experience/review-scroll-bus';
import { getHelloGreet } from 'modules/places/greetings';
import { Rating } from 'modules/ui/components/text/Rating';
import styles from './HostWords.module.css';
import { LocalExtrasLabel } from './LocalExtrasLabel';

interface Props {
  experience: Experience;
  host: ExperienceHost;
}

/** "Ciao, I'm Giulia" */
export function Greeting({ experience, host }: Props) {
  const { rich } = useTranslation();
  // An element and not a string, so that the name keeps its style inside the translated sentence;
  // this is why `rich` is used here.
  const hostName = <span className={styles.Name}>{host.firstName}</span>;
  return (
    <>
      {getHelloGreet(experience.country)}, {rich('ExperiencePage.ExperienceHostDetails.IAm', { hostName })}
    </>
  );
}

/** The languages and the stars of a host, and what they take guests along to after the tour. */
export function HostFacts({ experience, host, usePartials }: Props & { usePartials?: boolean }) {
  const { t } = useTranslation();
  // The rating is divided by 20 to get stars: 84 gives 4.2 with `usePartials`, and 5 without it,
  // because whole stars are rounded up.
  const { spokenLanguages, host_rating, reviews_count, personalTouch } = host;
  // Keeps the order of the host's ids. An id that the experience doesn't list becomes an empty
  // array, which `flatMap` drops. Without a personal touch the result is undefined and no label is
  // drawn.
  const extras = personalTouch?.experienceExtrasIds?.flatMap((id) => experience.extras?.find((extra) => extra.id === id) ?? []);
  return (
    <>
      <p className={styles.Languages}>
        {withColon(t('ExperiencePage.ExperienceHostDetails.ISpeak'))} {spokenLanguages.join(', ')}
      </p>
      <button type="button" className={styles.Reviews} onClick={() => reviewScrollBus.next('SCROLL_REVIEWS_HOST')}>
        <Rating usePartials={usePartials} rating={usePartials ? host_rating / 20 : Math.ceil(host_rating / 20)} />
        <span>{getReviewsText(reviews_count)}</span>
      </button>
      {extras?.map((extra) => (
        <LocalExtrasLabel key={extra.id} extra={extra} />
      ))}
    </>
  );
}
