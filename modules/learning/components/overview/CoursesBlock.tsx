/*
 * Loads the courses once and hands the same list to the overview and both dialogs, so that they
 * agree on what is completed. The overview splits it by status: courses in progress come first in
 * large cards, then all courses behind a choice of two lists. Starting a course is left to the
 * dialog, which gets the function for it from the same hook.
 */
import { useState } from 'react';
import { byStatus, COURSE_STATUS, statusOf, type CourseOfHost } from 'modules/learning/course-progress';
import { useCourses } from 'modules/learning/use-courses';
import { Loaded } from 'modules/page/components/Loaded';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { CompletedCoursesDialog } from './CompletedCoursesDialog';
import { CourseInProgress, CourseSummary } from './CourseCard';
import styles from './CoursesBlock.module.css';
import { StartCourseDialog } from './StartCourseDialog';

/** The courses that a host has begun, and all others. */
export function CoursesBlock() {
  // Only what is left after taking out start describes the loading, and that goes to Loaded, which
  // passes the courses on.
  const { start, ...load } = useCourses();
  return (
    <Loaded from={load}>
      {(courses) => (
        <>
          <Overview courses={courses} />
          <StartCourseDialog courses={courses} onStart={start} />
          <CompletedCoursesDialog courses={courses.filter((course) => statusOf(course) === COURSE_STATUS.COMPLETED)} />
        </>
      )}
    </Loaded>
  );
}

function Overview({ courses }: { courses: readonly CourseOfHost[] }) {
  const completed = courses.filter((course) => statusOf(course) === COURSE_STATUS.COMPLETED);
  // These show up twice: here in large, and again among the uncompleted ones below, which are all
  // that aren't completed.
  const begun = courses.filter((course) => statusOf(course) === COURSE_STATUS.IN_PROGRESS);
  return (
    <>
      <p>
        You have completed{' '}
        <em className={styles.Count}>
          {completed.length}/{courses.length}
        </em>{' '}
        of all courses
      </p>
      <h3 className={styles.Title}>Courses in progress</h3>
      {begun.length === 0 ? (
        <p>
          Currently you have no new courses in progress. Pick a new course from below to expand your knowledge and get prepared to
          start hosting new tours!
        </p>
      ) : (
        <Carousel topButtons className={styles.Large}>
          {begun.map((course) => (
            <CourseInProgress key={course.uuid} course={course} />
          ))}
        </Carousel>
      )}
      <AllCourses
        completed={completed}
        uncompleted={courses.filter((course) => !completed.includes(course)).toSorted(byStatus)}
      />
    </>
  );
}

function AllCourses(lists: Record<'completed' | 'uncompleted', readonly CourseOfHost[]>) {
  // Keeps what was pressed, even while that list is empty.
  const [chosen, setChosen] = useState<keyof typeof lists>('uncompleted');
  // Falls back to the other list if the chosen one is empty. With 0 uncompleted and 3 completed
  // courses, the completed ones are shown without a press.
  const shown = lists[chosen].length > 0 ? chosen : chosen === 'completed' ? 'uncompleted' : 'completed';
  // An empty list gets no button, and the button of the shown list is disabled, as pressing it
  // would change nothing.
  const choice = (name: keyof typeof lists, label: string) =>
    lists[name].length > 0 && (
      <button type="button" aria-pressed={shown === name} disabled={shown === name} onClick={() => setChosen(name)}>
        {label} <span className={styles.Number}>({lists[name].length})</span>
      </button>
    );
  return (
    <>
      <h3 className={styles.Title}>All courses</h3>
      <div className={styles.Choices}>
        {choice('uncompleted', 'Uncompleted')}
        {choice('completed', 'Completed')}
      </div>
      <Carousel topButtons className={styles.Small}>
        {lists[shown].map((course) => (
          <CourseSummary key={course.uuid} course={course} />
        ))}
      </Carousel>
    </>
  );
}
