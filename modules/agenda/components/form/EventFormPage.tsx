import type { ReactNode } from 'react';
import { browserHistory } from 'core/navigation/history';
import type { EventForm } from 'modules/agenda/use-event-form';
import { Page } from 'modules/page/components/Page';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { EventFields } from './EventFields';
import styles from './EventForm.module.css';

interface Props {
  title: string;
  paragraph: string;
  form: EventForm;
  /** The buttons below the fields. */
  children: ReactNode;
}

/** The page on which an event is written down or changed. */
export const EventFormPage = ({ title, paragraph, form, children }: Props) => (
  <>
    <TopBar onBack={() => browserHistory.goBack('/host-agenda/')} />
    <Page title={title} heading={title} column="narrow">
      <Paragraph>{paragraph}</Paragraph>
      <form {...form.props} className={styles.Form}>
        <EventFields form={form} />
        {children}
      </form>
    </Page>
  </>
);
