/*
 * Shows the host's experiences in rows with a picture, a title, the notice that applies and a link
 * to change it. One load brings the list; the caption of a row then loads and saves by the
 * experience's id, so a slow or failed row leaves the others alone. The general notice is read
 * beside it, to tell whether the two differ.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { AccountExperience } from 'core/records/host-experience';
import { useBookAheadTime, useHostExperienceList, useSaveBookAheadTime } from 'modules/agenda/use-book-ahead-time';
import { Loaded } from 'modules/page/components/Loaded';
import { Button } from 'modules/ui/components/buttons/Button';
import { SmallEditButton } from 'modules/ui/components/buttons/SmallEditButton';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './BookAheadTime.module.css';

/** The experiences, of which each may need a notice of its own. */
export function BookAheadExceptionList() {
  const { t } = useTranslation();
  const load = useHostExperienceList();
  // Just a loaded, empty list hides the section. As long as there is no data the comparison is
  // false, and `Loaded` shows under the heading how the load stands.
  if (load.data?.length === 0) return null;
  return (
    <section className={styles.Exceptions}>
      <h2 className={styles.Heading}>{t('HostAgenda.BookAheadTime.addException')}</h2>
      <p>{t('HostAgenda.BookAheadTime.addExceptionDescription')}</p>
      <Loaded from={load}>
        {(experiences) => (
          <ul className={styles.List}>
            {experiences.map((experience) => (
              <BookAheadExceptionRow key={experience.id} experience={experience} />
            ))}
          </ul>
        )}
      </Loaded>
    </section>
  );
}

function BookAheadExceptionRow({ experience: { id, details } }: { experience: AccountExperience }) {
  const { t } = useTranslation();
  // The title is part of the button's label, since by voice the buttons of several rows would
  // otherwise sound the same.
  return (
    <li className={styles.Row}>
      <LazyImage
        src={details.photos[0]?.url ?? ''}
        alt="experience picture"
        width={80}
        height={80}
        options={{ width: 80, height: 80 }}
        forceInView
        className={styles.Photo}
      />
      <div>
        <h3 className={styles.RowTitle}>{details.title}</h3>
        <ExceptionCaption experienceId={id} />
      </div>
      <SmallEditButton
        link={`/host-agenda/settings/book-ahead-time/exception/${id}/`}
        label={`${t('BookingFooter.Button.change')}: ${details.title}`}
      />
    </li>
  );
}

function ExceptionCaption({ experienceId }: { experienceId: string }) {
  const { t } = useTranslation();
  // Without an id the hook gives the general notice, with one that of the experience. The general
  // one may still be missing while the other is there; the reset then doesn't show.
  const { data: usual } = useBookAheadTime();
  const load = useBookAheadTime(experienceId);
  const saving = useSaveBookAheadTime(experienceId);
  const dots = <LoadingDots size="s" className={styles.CaptionLoading} />;
  // The dots take the place of the whole caption, reset button included, so a second save can't be
  // started while one runs.
  if (saving.isRunning) return dots;
  // With a general notice of 24 and an own one of 48 the reset shows, and it saves 24 under the
  // experience's id; with 24 for both it doesn't. After a failed save the error replaces the text
  // of the setting, and the button stays for another try as long as the two differ.
  return (
    <Loaded from={load} skeleton={dots} empty={<p className={styles.Caption}>{t('HostAgenda.Settings.noException')}</p>}>
      {(own) => (
        <p className={styles.Caption}>
          {saving.error ?? t('HostAgenda.Settings.currentSetting', { value: String(own) })}{' '}
          {usual && own !== usual && (
            <Button plain size="S" className={styles.Reset} onClick={() => void saving.run(usual)}>
              {t('HostAgenda.Settings.resetDefaults')}
            </Button>
          )}
        </p>
      )}
    </Loaded>
  );
}
