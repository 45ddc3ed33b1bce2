import { lazy, Suspense } from 'react';
import { untilThere } from 'core/browser/until-there';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import type { Account } from 'core/records/account';
import { useExperienceById } from 'modules/experience/use-experience-by-id';
import { toAdults, toChildren } from 'modules/search/remembered-search';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import type { ClassifiedMessage } from 'modules/conversations/conversation';
import { Entry } from './Entry';
import styles from './SharedCard.module.css';

/** Few conversations need it. */
const ExperienceCard = lazy(async () => ({
  default: (await untilThere(() => import('modules/experience/components/card/ExperienceCard'))).ExperienceCard,
}));

/** An experience that a host recommends, with the prices for the group that the reader last searched for. */
export function SharedExperienceEntry({ message, account }: { message: ClassifiedMessage; account: Account }) {
  const { t } = useTranslation();
  const { experience_id, from } = message.message;
  const { status, data: experience } = useExperienceById(experience_id);
  const isLoading = message.isSending || status === LOADING_STATUS.INITIAL || status === LOADING_STATUS.LOADING;
  return (
    <Entry message={message} isOwn={from === account.id}>
      <div className={styles.Experience}>
        <Suspense fallback={<LoadingDots />}>
          {isLoading && <LoadingDots />}
          {!isLoading && experience && (
            <ExperienceCard
              experience={experience}
              forceHost={from}
              nrOfAdults={toAdults()}
              nrOfChildren={toChildren()}
              analyticsCategory="Booking environment"
              avatarLabel={t('HostPage.experienceCard.avatarLabel', { nrOfHosts: experience.hosts.length })}
            />
          )}
        </Suspense>
      </div>
    </Entry>
  );
}
