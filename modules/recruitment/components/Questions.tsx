/*
 * Lists frequent questions as links and opens the answer to one of them in a modal. Which one is
 * open lives in the `modal` parameter of the address and not in state: a link sets it, the
 * component reads it back on the next render, and closing goes through the browser history. An
 * answer can therefore be linked to directly.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import type { TextKey } from 'core/i18n/translator';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { Link } from 'modules/ui/components/buttons/Link';
import { Modal, ModalBody, ModalFooter, ModalHeader } from 'modules/ui/components/layers/Modal';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './Questions.module.css';

interface Question {
  identifier: string;
  title: TextKey;
  content: TextKey;
}

/**
 * The identifiers appear in addresses, so renaming one breaks links to its answer that already
 * exist. They also serve as keys and have to differ.
 */
const BECOME_HOST_FAQ: readonly Question[] = [
  { identifier: 'pay-taxes', title: 'BecomeHostPage.FAQ.titleOne', content: 'BecomeHostPage.FAQ.textOne' },
  { identifier: 'work-for-tavendi', title: 'BecomeHostPage.FAQ.titleTwo', content: 'BecomeHostPage.FAQ.textTwo' },
  { identifier: 'responsibilities', title: 'BecomeHostPage.FAQ.titleThree', content: 'BecomeHostPage.FAQ.textThree' },
];

const close = () => browserHistory.goBack('/become-a-host/');

/** What newcomers ask. The address names the question whose answer is open. */
export function Questions() {
  const { t } = useTranslation();
  const { pathname, search } = useLocation();
  const addressOf = (identifier: string) => {
    // Starting from the present query keeps its other parameters, and `set` replaces a question
    // that is already open: `?a=1&modal=pay-taxes` becomes `?a=1&modal=responsibilities`.
    const query = new URLSearchParams(search);
    query.set('modal', identifier);
    return { pathname, search: `?${query}` };
  };
  // Null when nothing is open. Neither null nor an unknown identifier matches a question, so no
  // modal is drawn then.
  const open = new URLSearchParams(search).get('modal');
  return (
    <Section title={<span lang="en">Frequently Asked Questions</span>}>
      <ul className={styles.Questions}>
        {BECOME_HOST_FAQ.map(({ identifier, title }) => (
          <li key={identifier}>
            <Link to={addressOf(identifier)}>
              {t(title)} <ChevronIcon width={7} height={12} />
            </Link>
          </li>
        ))}
      </ul>
      {BECOME_HOST_FAQ.filter(({ identifier }) => identifier === open).map((question) => (
        <Answer key={question.identifier} {...question} />
      ))}
    </Section>
  );
}

function Answer({ title, content }: Question) {
  const { t } = useTranslation();
  // Each line of the translation becomes a paragraph. Trimming spares empty ones at either end,
  // and as lines are keys they should differ within an answer.
  const lines = t(content).trim().split('\n');
  return (
    <Modal show fullscreen={useIsMobile(992)} className={styles.Answer} aria-label={t(title)} onClose={close}>
      <ModalHeader hasBorder>
        <h2>{t(title)}</h2>
      </ModalHeader>
      <ModalBody>
        {lines.map((line) => (
          <p key={line}>{line}</p>
        ))}
      </ModalBody>
      <ModalFooter>
        <Button invertedBorder onClick={close}>
          {t('UserEnvironment.Common.back')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
