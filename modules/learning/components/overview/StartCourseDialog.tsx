/*
 * Renders one dialog per course on the learning center page, each bound to a path that ends in the
 * course's uuid. The question inside calls onStart with its own course through a form, and the
 * form's error appears above the two buttons.
 */
import { browserHistory } from 'core/navigation/history';
import type { CourseOfHost } from 'modules/learning/course-progress';
import { PathDialog } from 'modules/page/components/PathDialog';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { ModalBody } from 'modules/ui/components/layers/Modal';
import styles from './Dialogs.module.css';

const PAGE = '/learning-center/';
/**
 * Cancel calls this directly and the form gets it as leadOn, so both ways out share one goBack
 * call.
 */
const close = () => browserHistory.goBack(PAGE);

interface Props {
  courses: readonly CourseOfHost[];
  onStart: (course: CourseOfHost) => Promise<void>;
}

/** Asks before a course is begun. */
export const StartCourseDialog = ({ courses, onStart }: Props) =>
  courses.map((course) => (
    <PathDialog
      key={course.uuid}
      page={PAGE}
      path={`course/start/${course.uuid}`}
      className={styles.Dialog}
      aria-label={course.name}
    >
      <Question course={course} onStart={onStart} />
    </PathDialog>
  ));

function Question({ course, onStart }: { course: CourseOfHost; onStart: Props['onStart'] }) {
  // There is nothing to fill in; the form is used for its sending state and its error, which the
  // button and ValidationError show.
  const start = useForm({ start: {}, send: () => onStart(course), leadOn: close });
  return (
    <ModalBody className={styles.Body}>
      <h1 className={styles.Title}>You want to start learning about {course.name}?</h1>
      <p>Confirm your choice to add the study materials to Courses in Progress-section.</p>
      <ValidationError error={start.error} />
      <Button isLoading={start.isSending} onClick={() => void start.submit()}>
        Yes, I want to start
      </Button>
      <Button plain onClick={close}>
        Cancel
      </Button>
    </ModalBody>
  );
}
