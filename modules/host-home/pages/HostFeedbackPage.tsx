/*
 * Takes a comment from a host, sends it and then swaps the form for a thank-you at the same
 * address. The form's state drives all of this: changed values arm the question on leaving, a
 * failure shows above the button, and a finished send switches the page. Each attempt is also
 * tracked, first as submitted and then as a success or an error.
 */
import { Analytics } from 'core/analytics/analytics';
import { sendFeedback } from 'core/api/feedback';
import { browserHistory } from 'core/navigation/history';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import { AppTopBar } from 'modules/page/components/AppTopBar';
import { Page } from 'modules/page/components/Page';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { Emoji } from 'modules/ui/components/text/Emoji';
import { ForHost } from '../components/ForHost';
import styles from './HostFeedbackPage.module.css';

const report = (action: string, label?: string) => Analytics.track('Host dashboard', action, label);

/** Where hosts tell the makers what they think of their tools. */
export default function HostFeedbackPage() {
  return (
    <ForHost>
      {() => (
        <>
          <AppTopBar above="/host/home/" />
          <Feedback />
        </>
      )}
    </ForHost>
  );
}

function Feedback() {
  const form = useForm({
    start: { comment: '' },
    send: async ({ comment }) => {
      report('Submit feedback');
      try {
        await sendFeedback({ reason: 'Host dashboard feedback 🎁', comment });
        report('Submit feedback success');
      } catch (failure) {
        // Reports the underlying error when there is one: a failure "Please try again" caused by
        // "timeout" is tracked as "timeout". Without a cause the default applies, and the
        // failure's own message is tracked.
        const { cause = failure } = failure as { cause?: unknown }; // without the words that are for the host
        report('Submit feedback error', (cause as { message?: string }).message);
        // Thrown on so that the form learns of it; otherwise send would resolve as though the
        // feedback had arrived.
        throw failure;
      }
    },
  });
  // Stays above the early return for sent feedback, as React needs the same hooks in the same
  // order on every render.
  useUnloadQuestion(form.isChanged);
  if (form.isSent) {
    return (
      <Page
        lang="en"
        column="narrow"
        title="We received your feedback"
        heading={
          <>
            We received your feedback <Emoji label="Present">🎁</Emoji>
          </>
        }
      >
        <p className={styles.Thanks}>Thanks a bunch for your feedback!</p>
        <Button onClick={() => browserHistory.replace('/host/home/')}>Back to the homepage</Button>
        <PushDown />
      </Page>
    );
  }
  // Spaces and line breaks alone count as empty. The submit is then only stopped, which also keeps
  // the browser from sending the form itself. For this the onSubmit below has to stand after the
  // spread of form.props, whose handler it overrides.
  const isEmpty = !form.values.comment.trim();
  return (
    <Page lang="en" column="narrow" heading="Share your feedback">
      <p>
        We'd love to get your input to make sure we share the most relevant information with you and build the right tools to help
        you do your job.
      </p>
      <form {...form.props} className={styles.Form} onSubmit={isEmpty ? (event) => event.preventDefault() : form.props.onSubmit}>
        <AutoGrowTextArea {...form.field('comment')} aria-label="Your feedback" placeholder="Your feedback..." />
        <ValidationError error={form.error} />
        <Button type="submit" isLoading={form.isSending}>
          Send feedback
        </Button>
      </form>
      <PushDown />
    </Page>
  );
}
