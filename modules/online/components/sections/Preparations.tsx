/*
 * Lists practical matters as titled topics. Only the first depends on the experience and
 * disappears when its text is missing or empty; the meeting point and the cancellation terms are
 * fixed texts, the same for each online experience. A change of those terms therefore has to be
 * made here.
 */
import type { ReactNode } from 'react';
import { CookingClassIcon } from 'modules/icons/components/CookingClassIcon';
import { VideoCameraIcon } from 'modules/icons/components/VideoCameraIcon';
import { Tick } from 'modules/ui/components/text/Tick';
import { OnlineSectionTitle } from './OnlineSectionTitle';
import styles from './Preparations.module.css';

/**
 * Gives the topics one shape, a small heading above free content. The icon may be left out, as
 * Cancellations does, and the heading then holds the title alone.
 */
const Topic = ({ icon, title, children }: { icon?: ReactNode; title: string; children: ReactNode }) => (
  <div>
    <h3 className={styles.SubTitle}>
      {icon} {title}
    </h3>
    {children}
  </div>
);

/** What to get ready, where to meet, and how to get out of it. */
export const Preparations = ({ preparations }: { preparations?: string }) => (
  <section>
    <OnlineSectionTitle title="Good to" titleEnd="know" />
    <div className={styles.Preparations}>
      {preparations && (
        <Topic title="Preparations" icon={<CookingClassIcon width={20} height={20} />}>
          <p className={styles.Lines}>{preparations}</p>
        </Topic>
      )}
      <Topic title="Meeting point" icon={<VideoCameraIcon width={19} height={13} aria-label="Video call" />}>
        <p>We will meet online in a video call. You will receive a custom link after your booking is confirmed.</p>
      </Topic>
      <Topic title="Cancellations">
        <ul className={styles.List}>
          <Tick>Free cancellation up to 24H in advance</Tick>
          <Tick>Reschedule at any time without any additional costs</Tick>
        </ul>
      </Topic>
    </div>
  </section>
);
