/*
 * Renders the whole schedule from one constant: each day becomes a heading with a carousel under
 * it, and each entry of that day a picture tile in the carousel. Nothing is fetched and no state
 * is kept, so the page changes only with the constant.
 */
import { CHRISTMAS_SCHEDULE, type ScheduleEntry } from 'modules/campaigns/christmas/schedule';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import { Section } from 'modules/ui/components/layout/Section';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { PictureTile } from 'modules/ui/components/pictures/PictureTile';
import styles from './ChristmasSchedule.module.css';

/**
 * Without a buttonText the tile shows the date alone, and buttonUrl goes unused.
 */
const ScheduleItem = ({ title, text, date, image, buttonText, buttonUrl = '' }: ScheduleEntry) => (
  <PictureTile src={image} alt="" width={360} height={240} className={styles.Item}>
    <h4 className={styles.Title}>{title}</h4>
    <p>{text}</p>
    <div className={styles.BottomContainer}>
      <span>{date}</span>
      {buttonText && (
        <ExternalLinkButton size="S" target="_blank" href={buttonUrl}>
          {buttonText}
        </ExternalLinkButton>
      )}
    </div>
  </PictureTile>
);

/**
 * Days and titles serve as React keys, so a day must occur once in the schedule and a title once
 * within its day. The same title on two days is fine, as each day has a list of its own.
 */
export const ChristmasSchedule = () => (
  <Section title="Schedule">
    {CHRISTMAS_SCHEDULE.map(({ day, entries }) => (
      <div key={day} className={styles.Day}>
        <h3 className={styles.DayTitle}>{day}</h3>
        <Carousel>
          {entries.map((entry) => (
            <ScheduleItem key={entry.title} {...entry} />
          ))}
        </Carousel>
      </div>
    ))}
  </Section>
);
