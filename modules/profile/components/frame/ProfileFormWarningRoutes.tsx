/*
 * Draws the two dialogs that stand between a form and leaving it, each tied to a path below the
 * form's address. Opening and closing them is therefore navigation: the caller pushes the warning
 * path, and closing goes back to `page`. Both dialogs get their handlers from `dialog`, which
 * differs only in the action it reports to analytics. Saving and its outcome stay with the caller
 * and come in as `onSave`, `isSaving` and `error`.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { PathDialog } from 'modules/page/components/PathDialog';
import { Button } from 'modules/ui/components/buttons/Button';
import { ModalBody, ModalFooter } from 'modules/ui/components/layers/Modal';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import styles from './Question.module.css';
import { WarningMessage } from './WarningMessage';

interface Props {
  /** The address of the form, with its final slash. */
  page: string;
  /** By which analytics know the dialogs. */
  formName: string;
  /**
   * Has to lead to the dialog being closed as well, since the save button here only tracks the
   * click and calls this.
   */
  onSave: () => void;
  isSaving?: boolean;
  /** Why saving failed, in words. */
  error?: string | null;
}

/** What a form asks when it is left: below its address, at "warning/unsaved/" and "warning/empty/". */
export function ProfileFormWarningRoutes({ page, formName, onSave, isSaving, error }: Props) {
  const { t } = useTranslation();
  const { state } = useLocation();

  // Builds the handlers of one dialog. `closeAs` returns a handler instead of closing at once, so
  // that each way out can carry its own label: the close control and the 'Return to selection'
  // button do the same thing but are tracked apart.
  const dialog = (action: string) => {
    const track = (label: string) => Analytics.track(formName, action, label);
    const closeAs = (label: string) => () => {
      track(label);
      browserHistory.goBack(page);
    };
    return {
      track,
      closeAs,
      /** To the page that opened the form, else to all sections of the profile. */
      discard() {
        track('Discard changes');
        // The history then reads origin, form, warning, so two steps back land on the origin. This
        // relies on the caller copying the form's location state to the warning entry when pushing
        // it. Without an origin, the warning entry is replaced, so that going back doesn't reopen
        // the dialog.
        if (state?.origin) browserHistory.go(-2);
        else browserHistory.replace('/host/profile/');
      },
    };
  };
  const unsaved = dialog('Usaved model');
  const empty = dialog('Empty model');

  return (
    <>
      <PathDialog page={page} path="warning/unsaved" onClose={unsaved.closeAs('Close modal')}>
        <ModalBody className={styles.Body}>
          <h2>{t('HostProfile.Warning.unsavedTitle')}</h2>
          <Paragraph>{t('HostProfile.Warning.unsavedText')}</Paragraph>
          {error && <WarningMessage text={error} />}
        </ModalBody>
        <ModalFooter className={styles.Footer}>
          <Button type="button" size="S" invertedBorder onClick={unsaved.discard}>
            {t('HostProfile.Warning.discard')}
          </Button>
          <Button
            type="button"
            size="S"
            isLoading={isSaving}
            onClick={() => {
              // The dialog stays open while saving: the button shows loading, and if saving fails
              // the reason appears above it, where the host can try again or discard.
              unsaved.track('Save changes');
              onSave();
            }}
          >
            {t('HostProfile.Warning.save')}
          </Button>
        </ModalFooter>
      </PathDialog>
      <PathDialog page={page} path="warning/empty" onClose={empty.closeAs('Close modal')}>
        <ModalBody className={styles.Body}>
          <WarningIcon width={28} height={27} className={styles.Icon} />
          <h2>{t('HostProfile.Warning.emptyTitle')}</h2>
          <Paragraph>{t('HostProfile.Warning.emptyText')}</Paragraph>
        </ModalBody>
        <ModalFooter className={styles.Footer}>
          <Button type="button" size="S" invertedBorder onClick={empty.discard}>
            {t('HostProfile.Warning.discard')}
          </Button>
          <Button type="button" size="S" onClick={empty.closeAs('Return to selection')}>
            {t('HostProfile.Warning.return')}
          </Button>
        </ModalFooter>
      </PathDialog>
    </>
  );
}
