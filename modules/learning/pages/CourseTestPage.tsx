/*
 * Runs the test at the end of a course, from the welcome page through the questions to the
 * completed page. Control passes through three gates: an account, a loaded course, and progress
 * that allows the test. Test then holds the whole state in one CourseTest value, which answerTest
 * and go() replace step by step. Questions and pages change without a new address; only the
 * restart and exit dialogs have addresses of their own, below that of the course.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { browserHistory } from 'core/navigation/history';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { useLocation, useParams } from 'core/navigation/router';
import { useAskBeforeLeaving } from 'core/navigation/use-ask-before-leaving';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import { logDispatch } from 'core/store/log-dispatch';
import { ForAccount } from 'modules/auth/components/ForAccount';
import { LogInFrame } from 'modules/auth/components/LogInFrame';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { UnderAppTopBar } from 'modules/page/components/AppTopBar';
import { Loaded } from 'modules/page/components/Loaded';
import { MessagePage } from 'modules/page/components/MessagePage';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { PathDialog } from 'modules/page/components/PathDialog';
import { Button } from 'modules/ui/components/buttons/Button';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { RoundButton } from 'modules/ui/components/buttons/RoundButton';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { ModalBody } from 'modules/ui/components/layers/Modal';
import { TestCompleted } from '../components/test/TestCompleted';
import { TestProgress } from '../components/test/TestProgress';
import { TestQuestion } from '../components/test/TestQuestion';
import { COURSE_STATUS, isReadyForTest, statusOf } from '../course-progress';
import { answerTest, beginTest, getTestResults } from '../course-test';
import { isPreviewing, useHostCourse, type HostCourse } from '../learning-content';
import { useCourseProgress } from '../use-courses';
import styles from './CourseTestPage.module.css';

/** The test at the end of a course, for hosts who have studied all of it. */
export default function CourseTestPage() {
  return <ForAccount frame={LogInFrame}>{() => <CourseTest />}</ForAccount>;
}

/**
 * The course's uuid is the key of what it shows, so moving to another course drops the state of
 * the test before.
 */
function CourseTest() {
  const { id = '' } = useParams();
  const load = useHostCourse(id);
  const isRead = load.status === LOADING_STATUS.LOADED;
  const uid = load.data?.uid;
  // Waits until loading is over, as a missing uid means "not found" only then. The effect runs
  // again when the uid changes, not at every render.
  useEffect(() => {
    if (isRead) logDispatch(uid ? 'SET_COURSE' : 'SET_NOT_FOUND', uid);
  }, [isRead, uid]);
  return (
    <Loaded frame={UnderAppTopBar} from={load} skeleton={<PageLoading />} empty={<NotFoundPage />}>
      {(course) => <TestWhenReady key={course.uuid} course={course} />}
    </Loaded>
  );
}

/** Editors may look at a test without having studied for it; nothing is kept of that. */
function TestWhenReady({ course }: { course: HostCourse }) {
  // Takes finish out, and hands the rest to Loaded as the state of loading.
  const { finish, ...load } = useCourseProgress(course.uuid);
  function testIf(isReady: boolean) {
    // A course without questions is turned away even when the host is ready, since Test reads the
    // first question without checking for it.
    if (!course.questions?.length || !(isReady || isPreviewing())) return <NotReady />;
    // Without onFinish the test runs as usual but saves no result. An editor whose own progress
    // makes them ready does get finish.
    return <Test course={course} onFinish={isReady ? finish : undefined} />;
  }
  // Where there is no progress, testIf(false) lets in nobody but a previewing editor.
  return (
    <Loaded from={load} skeleton={<PageLoading />} empty={testIf(false)}>
      {(progress) => {
        // The status is worked out from course and progress together, so they are joined first. A
        // completed course is let in as well, which allows taking its test again.
        const own = { ...course, progress };
        return testIf(isReadyForTest(own) || statusOf(own) === COURSE_STATUS.COMPLETED);
      }}
    </Loaded>
  );
}

const NotReady = () => (
  <MessagePage
    title="Not all requirements are met for this quiz."
    actions={<LinkButton to="/learning-center/">Learning center</LinkButton>}
  />
);

/**
 * Replaces the current history entry instead of adding one, so the dialog or test page left behind
 * isn't the entry just before the learning center.
 */
const leave = () => browserHistory.replace('/learning-center/');

interface TestProps {
  course: HostCourse;
  onFinish?: ReturnType<typeof useCourseProgress>['finish'];
}

/**
 * At first current equals completed. A right answer raises completed alone, which marks the
 * question on screen as answered; going on then sets current to completed. With three questions
 * the pair runs 0/0, 0/1, 1/1, 1/2, 2/2, 2/3, and then the results are handed in.
 */
function Test({ course, onFinish }: TestProps) {
  const page = `/course/${course.uid}/`;
  // The questions are copied into the state once, because wrong answers reorder them there while
  // the course stays as it was.
  const [test, setTest] = useState(() => beginTest(course.questions!));
  const { questions, completed, current } = test;
  const isMobile = useIsMobile();
  // OVER_ITS_PAGE goes along as location state, as the dialog lies over the test and doesn't
  // replace it.
  const open = (dialog: string) => browserHistory.push(`${page}${dialog}/`, OVER_ITS_PAGE);
  const closeDialog = () => browserHistory.goBack(page);

  /** Takes a step, and tells the console which. */
  function go(step: string, changes: Partial<typeof test>, detail?: string) {
    // The changes are laid over the test of this render, so two calls from the same render would
    // not add up: the later would win.
    logDispatch(step, detail);
    setTest({ ...test, ...changes });
  }
  function answer(option: string) {
    const answered = answerTest(test, option);
    // The answered test is a complete state, so it serves both as the changes and as the detail
    // for the log.
    go(answered.page === 'rejected' ? 'SET_REJECTED' : 'SET_PROGRESS', answered);
  }
  async function goOn() {
    // Completed questions stand at the front, so their number is also the index of the next one:
    // with one completed, current becomes 1.
    if (completed < questions.length) return go('SET_NEXT_QUESTION', { current: completed }, String(completed));
    // The results are awaited before the completed page shows. Should saving throw, that page
    // isn't reached.
    await onFinish?.(getTestResults(questions));
    go('SET_COMPLETED', { page: 'completed' });
  }

  const isUnderWay = test.page === 'question' || test.page === 'rejected';
  // A dialog adds its name to the address, as in /course/x/exit/, so the path no longer ends with
  // that of the course.
  const isDialogOpen = !useLocation().pathname.endsWith(page);
  // Pauses while a dialog is open, or else leaving by way of the exit dialog would open that
  // dialog again.
  useAskBeforeLeaving(isUnderWay && !isDialogOpen, () => open('exit'));
  // Stays on under an open dialog too, as closing the tab would lose the answers just the same.
  useUnloadQuestion(isUnderWay);
  const progress = isUnderWay && <TestProgress total={questions.length} completed={completed} />;
  // Functions, so that just the current page is built; the type check asks for one per page name.
  const pages = {
    start: () => (
      <>
        <p className={styles.Label}>Test</p>
        <h1 className={styles.Title}>
          Welcome to testing your knowledge of <em>{course.name}</em>
        </h1>
        <p>{course.quiz_description}</p>
        <Button onClick={() => go('SET_START', { page: 'question' })}>Let's get started!</Button>
      </>
    ),
    // The key includes completed, so a right answer mounts the question anew in its answered form.
    // The last question is recognised once every answer is right, not when it is first shown.
    question: () => (
      <TestQuestion
        key={`${questions[current]!.question} ${completed}`}
        question={questions[current]!}
        isAnswered={current < completed}
        isLast={completed === questions.length}
        onAnswer={answer}
        onContinue={goOn}
      />
    ),
    // The missed question has already moved to the end, which is why its text is read from there.
    // Continue leaves current alone, as the next question has slid into its place: after missing A
    // in ABC, index 0 holds B.
    rejected: () => (
      <div className={styles.Rejected}>
        <h1 ref={takeFocus} tabIndex={-1} className={styles.Title}>
          Oops, wrong answer!
        </h1>
        <p>{questions.at(-1)!.question}</p>
        <p>{questions.at(-1)!.explanation}</p>
        <p>
          <b>You can answer this question again at the end of the test.</b>
        </p>
        <Button onClick={() => go('SET_NEXT_QUESTION', { page: 'question' }, String(current))}>Continue</Button>
      </div>
    ),
    completed: () => <TestCompleted course={course} />,
  } satisfies Record<typeof test.page, () => ReactNode>;

  return (
    <Page column="narrow" title={course.name}>
      <div lang="en">
        <nav className={styles.Bar}>
          {isUnderWay && (
            <RoundButton label="Restart the test" onClick={() => open('restart')}>
              <ChevronIcon direction="left" width={8} height={14} />
            </RoundButton>
          )}
          <RoundButton className={styles.Exit} label="Leave the test" onClick={isUnderWay ? () => open('exit') : leave}>
            <CrossIcon width={14} height={14} />
          </RoundButton>
        </nav>
        {!isMobile && progress}
        <div key={test.page} className={styles.Content}>
          {pages[test.page]()}
        </div>
        {isMobile && progress}
        <Question
          page={page}
          path="restart"
          title="Are you sure you want to restart this test?"
          yes="Yes, restart the test"
          onYes={() => {
            // The questions keep their present order, so a test that stood at BCA starts again
            // with B. The state is reset first, so nothing is under way any more when the dialog
            // closes.
            go('RESET_COURSE', { page: 'start', completed: 0, current: 0 });
            closeDialog();
          }}
          onNo={closeDialog}
        />
        <Question
          page={page}
          path="exit"
          title="Are you sure you want to leave this test?"
          yes="Yes, leave the test"
          onYes={leave}
          onNo={closeDialog}
        />
      </div>
    </Page>
  );
}

interface QuestionProps extends Record<'page' | 'path' | 'title' | 'yes', string> {
  onYes: () => void;
  onNo: () => void;
}

/**
 * Both dialogs are rendered all the time, and the path tells PathDialog which address each belongs
 * to.
 */
const Question = ({ page, path, title, yes, onYes, onNo }: QuestionProps) => (
  <PathDialog page={page} path={path} className={styles.Dialog} aria-label={title}>
    <ModalBody className={styles.Question}>
      <h1 className={styles.Title}>{title}</h1>
      <p>Your answers will not be stored</p>
      <Button onClick={onYes}>{yes}</Button>
      <Button plain onClick={onNo}>
        No, back to the test
      </Button>
    </ModalBody>
  </PathDialog>
);
