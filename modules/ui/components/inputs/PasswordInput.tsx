import clsx from 'clsx';
import { useState, type ChangeEventHandler } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { EyeIcon } from 'modules/icons/components/EyeIcon';
import { Input } from './Input';
import styles from './PasswordInput.module.css';

interface Props {
  /** Without a text the field keeps what is typed by itself. */
  value?: unknown;
  handleChange?: ChangeEventHandler<HTMLInputElement>;
  /** The same, by the name that other fields have for it. */
  onChange?: ChangeEventHandler<HTMLInputElement>;
  error?: string | null;
  name?: string;
  /** Names the field. */
  placeholder?: string;
  /** Marks the name as required. */
  showAsteriks?: boolean;
  autoComplete?: string;
  alwaysShowLabel?: boolean;
  className?: string;
  'data-test-id'?: string;
  /** Pixels that the phone's keyboard leaves free below the field. */
  'data-scrolloffset'?: number;
}

/** A password field with a button that shows what was typed. */
export function PasswordInput(props: Props) {
  const { value, onChange, handleChange = onChange, name = 'password', placeholder, showAsteriks, className, ...rest } = props;
  const { t } = useTranslation();
  const [isVisible, setIsVisible] = useState(false);
  const label = (placeholder || t('Forms.Labels.password')) + (showAsteriks ? ' *' : '');
  return (
    <div className={clsx(className, styles.PasswordInput)}>
      <Input
        {...rest}
        type={isVisible ? 'text' : 'password'}
        name={name}
        labelName={label}
        placeholder={label}
        required
        value={typeof value === 'string' ? value : undefined}
        onChange={handleChange}
      />
      {/* In the way of those who go on with Tab. */}
      <button
        type="button"
        tabIndex={-1}
        aria-label={t('Forms.Labels.showPassword')}
        aria-pressed={isVisible}
        className={clsx(styles.Toggle, isVisible && styles.ToggleOn, !rest.alwaysShowLabel && styles.ToggleWithoutLabel)}
        onClick={() => setIsVisible(!isVisible)}
      >
        <EyeIcon width={20} height={20} />
      </button>
    </div>
  );
}
