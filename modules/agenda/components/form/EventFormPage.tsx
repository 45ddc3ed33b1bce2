import type { ReactNode } from 'react';
import { confirmLeaving } from 'core/navigation/confirm-leaving';
import { browserHistory } from 'core/navigation/history';
import { useAskBeforeLeaving } from 'core/navigation/use-ask-before-leaving';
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
  /** Something was typed that would be lost. */
  isChanged: boolean;
  /** The buttons below the fields. */
  children: ReactNode;
}

/** The page on which an event is written down or changed. Whoever leaves it is asked before changes are lost. */
export function EventFormPage({ title, paragraph, form, isChanged, children }: Props) {
  function goBack() {
    if (!isChanged || confirmLeaving()) browserHistory.goBack('/host-agenda/');
  }
  useAskBeforeLeaving(isChanged, goBack);
  return (
    <>
      <TopBar onBack={goBack} />
      <Page title={title} heading={title} column="narrow">
        <Paragraph>{paragraph}</Paragraph>
        <form {...form.props} className={styles.Form}>
          <EventFields form={form} />
          {children}
        </form>
      </Page>
    </>
  );
}
