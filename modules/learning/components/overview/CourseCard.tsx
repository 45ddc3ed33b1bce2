/*
 * Shows a course in one of two ways inside the same frame: as a summary with a link that fits its
 * status, or as a list of steps with the final test below. Status and progress are worked out from
 * the course by the helpers of course-progress and not kept in here. The dialogs for starting and
 * rereading are reached by address, while the test is pushed onto the history.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import { browserHistory } from 'core/navigation/history';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { LearningCardFigure } from 'modules/learning/components/cards/LearningCardFigure';
import { COURSE_STATUS, countDone, isStepDone, statusOf, type CourseOfHost } from 'modules/learning/course-progress';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Card } from 'modules/ui/components/layout/Card';
import { ProgressButton } from '../ProgressButton';
import { STEP_ACTIONS, useStepAddress } from './step-links';
import styles from './CourseCard.module.css';

/**
 * Gives both kinds of card the same head; the children follow below it. It is a list item, so it
 * belongs into a list.
 */
const Frame = ({ course, note, children }: { course: CourseOfHost; note: string; children: ReactNode }) => (
  <Card as="li" noHover className={styles.Card}>
    <header className={styles.Head}>
      <LearningCardFigure color="pink" icon={course.icon} />
      <div>
        <h4 className={styles.Name}>{course.name}</h4>
        <p className={styles.Note}>{note}</p>
      </div>
    </header>
    {children}
  </Card>
);

/** A course among others, with the way to begin it. */
export function CourseSummary({ course }: { course: CourseOfHost }) {
  const { uuid, name, steps, intro, recommendation } = course;
  // Decides text and foot: a pristine course offers the start, a completed one its content, and
  // one in progress gets a mere label, since its steps are shown by CourseInProgress.
  const status = statusOf(course);
  return (
    <Frame course={course} note={`Course • ${steps.length} ${steps.length === 1 ? 'step' : 'steps'}`}>
      {status === COURSE_STATUS.COMPLETED ? (
        <p>{intro}</p>
      ) : (
        <div>
          <h5 className={styles.For}>Recommended for:</h5>
          <p>{recommendation}</p>
        </div>
      )}
      <div className={styles.Foot}>
        {status === COURSE_STATUS.IN_PROGRESS && <b className={styles.Begun}>In progress</b>}
        {status === COURSE_STATUS.PRISTINE && (
          <LinkButton
            size="S"
            to={`/learning-center/course/start/${uuid}/`}
            state={OVER_ITS_PAGE}
            aria-label={`Start learning: ${name}`}
          >
            Start learning
          </LinkButton>
        )}
        {status === COURSE_STATUS.COMPLETED && (
          <LinkButton
            size="S"
            invertedBorder
            to={`/learning-center/course/completed/${uuid}/`}
            state={OVER_ITS_PAGE}
            aria-label={`Show course content: ${name}`}
          >
            Show course content
          </LinkButton>
        )}
      </div>
    </Frame>
  );
}

/** A course that was begun: what is done, what is next, and the test at the end. */
export function CourseInProgress({ course }: { course: CourseOfHost }) {
  const addressOf = useStepAddress();
  // Two ids with different uses: the final test is addressed by uid, while the links to the steps
  // carry uuid in their query. They can't be exchanged.
  const { uid, uuid, steps } = course;
  // Also drives the button of the test, in notches of 2.5 percent rounded down: 1 of 3 steps gives
  // floor(13.3) * 2.5 = 32.5, and 3 of 3 gives 40 * 2.5 = 100. Rounding down keeps the button
  // disabled until done reaches the number of steps. A course without steps stays at 0 instead of
  // dividing by zero.
  const done = countDone(course);
  return (
    <Frame course={course} note="Course">
      <ol className={styles.Steps}>
        {steps.map((step) => {
          // Changes the mark and the wording, but the link stays, so a step can be repeated. A
          // call never gets the word "again".
          const isDone = isStepDone(course, step.uuid);
          return (
            <li key={step.uuid}>
              <i className={clsx(styles.Mark, isDone && styles.Done)}>
                {isDone && <CheckmarkIcon width={10} height={9} aria-label="Done" />}
              </i>
              <span className={styles.Step}>{step.title}</span>
              <Link to={addressOf(step, `?course=${uuid}`)} className={styles.Action}>
                {STEP_ACTIONS[step.type]} {isDone && step.type !== 'call' && 'again '}
                <ChevronIcon width={6} height={10} />
              </Link>
            </li>
          );
        })}
      </ol>
      <div className={styles.Foot}>
        <p>
          <b className={styles.Count}>
            {done}/{steps.length}
          </b>{' '}
          steps done
        </p>
        <p className={styles.Hint}>Go through the remaining steps to complete the course by taking the final test.</p>
        <ProgressButton
          fullWidth
          progress={steps.length ? Math.floor((40 * done) / steps.length) * 2.5 : 0}
          onClick={() => browserHistory.push(`/course/${uid}/`)}
        >
          Take the final test
        </ProgressButton>
      </div>
    </Frame>
  );
}
