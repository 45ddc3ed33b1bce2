/*
 * Renders one dialog per completed course, each bound to a path with the uuid of its course. The
 * buttons in the footer change the address to that of a neighbor, so the address and not a state
 * in here tells which course is meant. The order of the courses passed in is the order of leafing.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { LearningCenterIcon } from 'modules/icons/components/LearningCenterIcon';
import type { CourseOfHost } from 'modules/learning/course-progress';
import { PathDialog } from 'modules/page/components/PathDialog';
import { Link } from 'modules/ui/components/buttons/Link';
import { ModalBody, ModalFooter } from 'modules/ui/components/layers/Modal';
import styles from './Dialogs.module.css';
import { STEP_ACTIONS, useStepAddress } from './step-links';

const PAGE = '/learning-center/';
/**
 * Replaces the entry in the history instead of adding one, so that going back doesn't lead through
 * all the courses leafed through. The state is the one that the links to these dialogs pass as
 * well.
 */
const show = (course: CourseOfHost) => browserHistory.replace(`${PAGE}course/completed/${course.uuid}/`, OVER_ITS_PAGE);

/** Leafs through the courses that a host has completed, to read something again. */
export function CompletedCoursesDialog({ courses }: { courses: readonly CourseOfHost[] }) {
  const isMobile = useIsMobile();
  const addressOf = useStepAddress();
  return courses.map((course, at) => {
    // Undefined at either end, which disables the button there. Of three courses the first has no
    // previous and the last no next one; a single course gets no footer at all.
    const [previous, next] = [courses[at - 1], courses[at + 1]];
    return (
      <PathDialog
        key={course.uuid}
        page={PAGE}
        path={`course/completed/${course.uuid}`}
        fullscreen={isMobile}
        className={styles.Dialog}
        aria-label="Completed courses"
      >
        <ModalBody className={styles.Body}>
          <h1 className={styles.Title}>Completed courses</h1>
          <h2 className={styles.Course}>
            <LearningCenterIcon name={course.icon} /> {course.name}
          </h2>
          <ul className={styles.Steps}>
            {course.steps.map((step) => (
              <li key={step.uuid}>
                {step.title}
                {step.type === 'call' ? (
                  <Done />
                ) : (
                  <Link to={addressOf(step)}>
                    {STEP_ACTIONS[step.type]} again <ChevronIcon width={6} height={10} />
                  </Link>
                )}
              </li>
            ))}
            <li>
              Course quiz <Done />
            </li>
          </ul>
        </ModalBody>
        {courses.length > 1 && (
          <ModalFooter className={styles.Footer}>
            <button type="button" aria-label="Previous course" disabled={!previous} onClick={() => show(previous!)}>
              <ChevronIcon direction="left" width={7} height={13} />
            </button>
            <button type="button" aria-label="Next course" disabled={!next} onClick={() => show(next!)}>
              <ChevronIcon width={7} height={13} />
            </button>
          </ModalFooter>
        )}
      </PathDialog>
    );
  });
}

/**
 * Stands in place of a link for what isn't offered again: calls and the quiz.
 */
const Done = () => (
  <span>
    Done <CheckmarkIcon width={12} height={10} />
  </span>
);
