/*
 * Shows the host's own text and a numbered list of reasons, each part with its heading and each
 * left out by itself when there is too little to show. A host with neither gets an empty div.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { ExperienceHost } from 'core/records/host';
import { NumberIcon } from 'modules/icons/components/NumberIcon';
import styles from './AboutHost.module.css';

/**
 * Limits both the number in the heading and the list itself: seven different reasons give a
 * heading with 5 and five entries, four give 4 and four.
 */
const MOST = 5;

/** About a host, and up to five reasons to choose this one; no reasons from a host who has fewer than three. */
export function AboutHost({ host: { long_bio, personalTouch } }: { host: ExperienceHost }) {
  const { t } = useTranslation();
  // Without a personal touch this is an empty list, which fails the test for more than two.
  const highlights = personalTouch?.highlights ?? [];
  return (
    <div>
      {long_bio && (
        <>
          <h3 className={styles.Heading}>{t('ExperiencePage.Host.aboutMe')}</h3>
          <p className={styles.Text}>{long_bio}</p>
        </>
      )}
      {highlights.length > 2 && (
        <>
          <h3 className={styles.Heading}>
            {t('ExperiencePage.Host.reasonsToPickMe', { nrOfReasons: Math.min(highlights.length, MOST) })}
          </h3>
          <ol className={styles.Reasons}>
            {[...new Set(highlights)].slice(0, MOST).map((reason, index) => (
              <li key={reason} className={styles.Reason}>
                <NumberIcon number={index + 1} width={24} height={25} className={styles.Hand} />
                {reason}
              </li>
            ))}
          </ol>
        </>
      )}
    </div>
  );
}
