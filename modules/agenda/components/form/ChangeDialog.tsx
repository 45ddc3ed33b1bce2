/*
 * Has the host confirm before an event is removed or updated, in a bottom sheet on mobile and in a
 * modal elsewhere. The kind picks the words, and change brings the action with its running state
 * and its error, so both kinds share the same buttons. Buttons and text are built once and then
 * placed by one of the two layouts. A finished run closes nothing here; that is left to the owner.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import type { TextKey } from 'core/i18n/translator';
import { useTranslation } from 'core/i18n/use-translation';
import type { EventChanges } from 'modules/agenda/use-event-changes';
import { Button } from 'modules/ui/components/buttons/Button';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { BottomSheet } from 'modules/ui/components/layers/BottomSheet';
import { Modal, ModalBody, ModalFooter } from 'modules/ui/components/layers/Modal';
import styles from './ChangeDialog.module.css';

/**
 * Keys of translations. question and button are read for an event that stands alone;
 * seriesQuestion, onlyThis and the two keys for all are read only for a series.
 */
interface Words {
  title: TextKey;
  question: TextKey;
  button: TextKey;
  seriesQuestion: TextKey;
  onlyThis: TextKey;
  /** Where there is room for a long button, and where there isn't. */
  allEvents: TextKey;
  all: TextKey;
}

const WORDS: Record<'remove' | 'update', Words> = {
  remove: {
    title: 'HostAgenda.Dialogs.removeTitle',
    question: 'HostAgenda.Dialogs.removeQuestion',
    button: 'HostAgenda.Dialogs.removeEvent',
    seriesQuestion: 'HostAgenda.Dialogs.removeSeriesQuestion',
    onlyThis: 'HostAgenda.Dialogs.removeOnlyThis',
    allEvents: 'HostAgenda.Dialogs.removeAllEvents',
    all: 'HostAgenda.Dialogs.removeAll',
  },
  update: {
    title: 'HostAgenda.Dialogs.updateTitle',
    question: 'HostAgenda.Dialogs.updateQuestion',
    button: 'HostAgenda.EventForm.updateEvent',
    seriesQuestion: 'HostAgenda.Dialogs.updateSeriesQuestion',
    onlyThis: 'HostAgenda.Dialogs.updateOnlyThis',
    allEvents: 'HostAgenda.Dialogs.updateAllEvents',
    all: 'HostAgenda.Dialogs.updateAll',
  },
};

interface Props {
  kind: keyof typeof WORDS;
  /**
   * What run does is decided by the owner, so it has to match kind, which only chooses the words.
   */
  change: EventChanges['update'];
  /** The event repeats: it can be this one alone, or all of them. */
  isSeries: boolean;
  onCancel: () => void;
}

/** Asks before an event is changed or removed, and how much of a series is meant. */
export function ChangeDialog({ kind, change, isSeries, onCancel }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const words = WORDS[kind];
  const size = isMobile ? 'M' : 'S';

  const cancel = (
    <Button type="button" size={size} fullWidth={isMobile} invertedBorder onClick={onCancel}>
      {t('HostAgenda.Dialogs.cancelButton')}
    </Button>
  );
  // An event that stands alone is run as 'single' too; isSeries changes only the words on this
  // button. The promise isn't awaited, as progress and failure are read from change.
  const onlyThis = (
    <Button type="button" size={size} fullWidth={isMobile} isLoading={change.isRunning} onClick={() => void change.run('single')}>
      {t(isSeries ? words.onlyThis : words.button)}
    </Button>
  );
  // Without a series this is false, which React leaves out of both layouts. isRunning doesn't tell
  // the scopes apart: whichever button was pressed, this one is disabled and the other shows the
  // loading.
  const all: ReactNode = isSeries && (
    <Button
      type="button"
      size={size}
      fullWidth={isMobile}
      invertedBorder
      disabled={change.isRunning}
      onClick={() => void change.run('multi')}
    >
      {t(isMobile ? words.allEvents : words.all)}
    </Button>
  );
  const text = (
    <>
      <h2>{t(words.title)}</h2>
      <p className={styles.Question}>{t(isSeries ? words.seriesQuestion : words.question)}</p>
      <ValidationError error={change.error} />
    </>
  );

  // Stacked buttons begin with the main one and end with cancelling; the modal below puts
  // cancelling first and the main one last.
  if (isMobile) {
    return (
      <BottomSheet show onClose={onCancel}>
        {text}
        <div className={styles.Stacked}>
          {onlyThis}
          {all}
          {cancel}
        </div>
      </BottomSheet>
    );
  }
  return (
    <Modal show onClose={onCancel}>
      <ModalBody>{text}</ModalBody>
      <ModalFooter className={styles.Footer}>
        {cancel}
        <div className={styles.Group}>
          {all}
          {onlyThis}
        </div>
      </ModalFooter>
    </Modal>
  );
}
