/*
 * Shows a recommended experience as a card within the common message frame. The message only
 * carries the experience's id; a hook looks the experience up, and Loaded passes it to the card.
 * The card's code is imported on first render, wrapped as a default export because lazy expects
 * one. Dots stand in while that code loads, and also while the message is still being sent.
 */
import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useTranslation } from 'core/i18n/use-translation';
import type { Account } from 'core/records/account';
import { useExperienceById } from 'modules/experience/use-experience-by-id';
import { Loaded } from 'modules/page/components/Loaded';
import { toAdults, toChildren } from 'modules/search/remembered-search';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import type { ClassifiedMessage } from 'modules/conversations/conversation';
import { Entry } from './Entry';
import styles from './SharedCard.module.css';

/** Few conversations need it. */
const ExperienceCard = lazy(async () => ({
  default: (await importWithRetry(() => import('modules/experience/components/card/ExperienceCard'))).ExperienceCard,
}));

/** An experience that a host recommends, with the prices for the group that the reader last searched for. */
export function SharedExperienceEntry({ message, account }: { message: ClassifiedMessage; account: Account }) {
  const { t } = useTranslation();
  const { experience_id, from } = message.message;
  // Stands before the check of isSending, because hooks must run in the same order on each render.
  const load = useExperienceById(experience_id);
  // The avatar label leaves one host out of its number: an experience with three hosts gives
  // nrOfHosts 2.
  return (
    <Entry message={message} isOwn={from === account.id}>
      <div className={styles.Experience}>
        <Suspense fallback={<LoadingDots />}>
          {message.isSending ? (
            <LoadingDots />
          ) : (
            <Loaded from={load}>
              {(experience) => (
                <ExperienceCard
                  experience={experience}
                  forceHost={from}
                  nrOfAdults={toAdults()}
                  nrOfChildren={toChildren()}
                  analyticsCategory="Booking environment"
                  avatarLabel={t('HostPage.experienceCard.avatarLabel', { nrOfHosts: experience.hosts.length - 1 })}
                />
              )}
            </Loaded>
          )}
        </Suspense>
      </div>
    </Entry>
  );
}
