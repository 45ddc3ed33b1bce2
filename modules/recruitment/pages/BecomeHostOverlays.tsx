/*
 * Decides from the address whether the steps to becoming a host lie open over the page, and draws
 * them in a modal. The modal is reached through `LoggedInRoute` and greets the account by its
 * first name. Its button leads out to the questionnaire, while closing it goes back through the
 * history.
 */
import clsx from 'clsx';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { matchPath } from 'core/navigation/find-route';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { hostSettings } from 'core/settings/hosts';
import { LoggedInRoute } from 'modules/auth/components/LoggedInRoute';
import { useAccount } from 'modules/auth/use-account';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { PageLoading } from 'modules/page/components/PageLoading';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import { Modal, ModalBody, ModalFooter, ModalHeader } from 'modules/ui/components/layers/Modal';
import styles from './BecomeHostOverlays.module.css';

/** What opens over the page for future hosts. */
export default function BecomeHostOverlays() {
  const isOpen = !!matchPath(useLocation().pathname, '/become-a-host/steps');
  // On other addresses this is false, which React draws as nothing.
  return isOpen && <LoggedInRoute component={BecomeHostExplainModal} above="/become-a-host/" />;
}

/** Whoever has an account has two of them done. */
const STEPS = ['One', 'Two', 'Three', 'Four'] as const;
/**
 * Positions below this get a checkmark and the rest their number: 0 and 1 are ticked, 2 and 3 show
 * "3" and "4". It has to follow `STEPS` if a step is put in front.
 */
const DONE = 2;

const close = () => browserHistory.goBack('/become-a-host/');

function BecomeHostExplainModal() {
  const { t } = useTranslation();
  const { account } = useAccount();
  // Has to stay above the early return, since React needs the same hooks in the same order on each
  // render.
  const isNarrow = useIsMobile(992);
  // The title needs the first name, so a loading page stands in until there is an account.
  if (!account) return <PageLoading />;
  return (
    <Modal show fullscreen={isNarrow} className={styles.Dialog} aria-labelledby="become-host-steps" onClose={close}>
      <ModalHeader hasBorder>
        <h2 id="become-host-steps">{t('BecomeHostPage.ExplainModal.title', { name: account.firstName })}</h2>
      </ModalHeader>
      <ModalBody>
        <ol className={styles.Steps}>
          {STEPS.map((step, at) => (
            <li key={step}>
              <i className={clsx(styles.Bullet, at < DONE && styles.Done)}>
                {at < DONE ? <CheckmarkIcon width={9} height={9} /> : at + 1}
              </i>
              <div>
                <h3>{t(`BecomeHostPage.ExplainModal.title${step}`)}</h3>
                <p>{t(`BecomeHostPage.ExplainModal.text${step}`)}</p>
              </div>
            </li>
          ))}
        </ol>
      </ModalBody>
      <ModalFooter>
        <ExternalLinkButton gradient href={hostSettings.recruitment.hostQuestionnaire}>
          {t('BecomeHostPage.Common.getStarted')}
        </ExternalLinkButton>
      </ModalFooter>
    </Modal>
  );
}
