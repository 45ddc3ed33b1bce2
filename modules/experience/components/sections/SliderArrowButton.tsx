import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './SliderArrowButton.module.css';

interface Props {
  onClick: () => void;
  previous?: boolean;
  className?: string;
}

/** Moves on to the next photo, or back. */
export function SliderArrowButton({ onClick, previous, className }: Props) {
  const { t } = useTranslation();
  return (
    <button
      type="button"
      className={clsx(styles.SliderArrowButton, className)}
      aria-label={t(previous ? 'Forms.Buttons.previous' : 'Forms.Buttons.next')}
      onClick={onClick}
    >
      <ChevronIcon direction={previous ? 'left' : 'right'} width={9} height={15} />
    </button>
  );
}
