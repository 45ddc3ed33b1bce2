import { useTranslation } from 'core/i18n/use-translation';
import { Button } from 'modules/ui/components/buttons/Button';

interface Props {
  onClick: () => void;
  /** Of the element around the button. */
  className?: string;
  buttonClassName?: string;
  testId?: string;
}

/** Asks the host for a personal offer. */
export function ContactMeButton({ onClick, className, buttonClassName, testId = 'contactButton' }: Props) {
  const { t } = useTranslation();
  return (
    <div className={className}>
      <Button invertedBorder type="button" className={buttonClassName} data-test-id={testId} onClick={onClick}>
        {t('ExperiencePage.Button.contactMe')}
      </Button>
    </div>
  );
}
