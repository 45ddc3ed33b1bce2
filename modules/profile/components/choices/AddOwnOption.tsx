import { useState, type KeyboardEvent } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { Button } from 'modules/ui/components/buttons/Button';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import styles from './AddOwnOption.module.css';

interface Props {
  /** On the button that opens the field. */
  text: string;
  placeholder: string;
  /** On the button that adds what was typed. */
  addText?: string;
  onAdd: (option: string) => void;
}

/** The buttons come into sight with the field. */
const showWhole = (box: HTMLElement | null) => box?.scrollIntoView({ block: 'nearest' });

/** Lets people add an option in their own words to a list of ready ones. */
export function AddOwnOption({ text, placeholder, addText, onAdd }: Props) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState<string>();
  const close = () => setTyped(undefined);

  if (typed === undefined) {
    return (
      <button type="button" className={styles.Open} onClick={() => setTyped('')}>
        <span aria-hidden>+</span> {text}
      </button>
    );
  }
  function add() {
    const option = typed?.trim();
    if (!option) return;
    onAdd(option);
    close();
  }
  /** The form around it is sent by its own button alone. */
  function press(event: KeyboardEvent) {
    if (event.key !== 'Enter') return;
    event.preventDefault();
    add();
  }
  return (
    <div ref={showWhole} className={styles.Box}>
      <TextInput
        ref={takeFocus}
        aria-label={text}
        placeholder={placeholder}
        value={typed}
        onChange={(event) => setTyped(event.target.value)}
        onKeyDown={press}
      />
      <Button type="button" size="S" invertedBorder disabled={!typed.trim()} onClick={add}>
        {addText ?? t('HostProfile.Frame.addOption')}
      </Button>
      <Button type="button" size="S" inverted onClick={close}>
        {t('HostProfile.Frame.cancel')}
      </Button>
    </div>
  );
}
