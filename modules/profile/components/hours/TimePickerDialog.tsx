/*
 * Asks for an hour and a minute in a modal and hands them back as one string. TimePicker holds
 * both values and derives the offered hours and minutes from the bounds at each render, the
 * minutes also from the chosen hour. The two lists are wheels or dropdowns with the same props, so
 * the rest needn't know which is shown. Nothing reaches the caller before save; cancelling just
 * closes.
 */
import { useEffect, useRef, useState } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useWindowEvent } from 'core/browser/use-window-event';
import { useTranslation } from 'core/i18n/use-translation';
import { getHours, getInitialHour, getInitialMinutes, getMinutes } from 'modules/profile/time-options';
import { Button } from 'modules/ui/components/buttons/Button';
import { Modal, ModalFooter, ModalHeader } from 'modules/ui/components/layers/Modal';
import { TimeDropdownList } from './TimeDropdownList';
import styles from './TimePickerDialog.module.css';
import { TimeWheelList } from './TimeWheelList';

interface Props {
  title?: string;
  /** The time to begin with, and the bounds between which it may lie, as "H:mm". */
  defaultValue?: string;
  min?: string;
  max?: string;
  /** Between two offered minutes. */
  stepSize?: number;
  onSave: (time: string) => void;
  onClose: () => void;
}

/** Lets people choose a time of day: on wheels under a thumb, from lists on wide screens. */
export function TimePickerDialog({ title, ...rest }: Props) {
  const { t } = useTranslation();
  return (
    <Modal show hideClose portalId="time-menu" className={styles.Dialog} onClose={rest.onClose}>
      <ModalHeader hasBorder>
        <h2>{title ?? t('HostProfile.Hours.setTime')}</h2>
      </ModalHeader>
      <TimePicker {...rest} />
    </Modal>
  );
}

function TimePicker({ defaultValue, min, max, stepSize = 15, onSave, onClose }: Omit<Props, 'title'>) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // Read once, when the picker mounts; a later change of defaultValue or min doesn't move the
  // choice.
  const [hour, setHour] = useState(() => getInitialHour({ defaultValue, min }));
  const [wantedMinute, setMinute] = useState(() => getInitialMinutes({ defaultValue, min }));
  const hours = getHours({ min, max });
  // Depends on the hour, since a bound can cut off part of the first or last one.
  const minutes = getMinutes({ stepSize, min, max, selectedHour: hour });
  // The wanted minute may not exist in this hour. If 30 and 45 are offered and "00" is wanted,
  // "30" is shown and saved. At least one minute has to be offered for the hour.
  const minute = minutes.includes(wantedMinute) ? wantedMinute : minutes[0]!;
  // Joins the strings as they are, without padding them.
  const save = () => onSave(`${hour}:${minute}`);

  const hoursControl = useRef<HTMLElement>(null);
  const minutesControl = useRef<HTMLElement>(null);
  const cancel = useRef<HTMLButtonElement>(null);
  const List = isMobile ? TimeWheelList : TimeDropdownList;
  /** A wheel takes the focus itself, a dropdown has its value for that. */
  const focus = (control: HTMLElement | null) =>
    (control?.querySelector<HTMLElement>('[aria-haspopup]') ?? control)?.focus({ preventScroll: true });
  // Puts the focus on the hours at the start, so that the arrow keys work at once.
  useEffect(() => focus(hoursControl.current), []);

  useWindowEvent('keydown', (event) => {
    // With two lists, left and right do the same: from the hours to the minutes, and from anywhere
    // else to the hours.
    if (event.key === 'ArrowLeft' || event.key === 'ArrowRight') {
      const isAtHours = hoursControl.current?.contains(document.activeElement);
      focus((isAtHours ? minutesControl : hoursControl).current);
    }
    // Enter on the cancel button is left to that button, which closes. Elsewhere it saves, and
    // preventDefault keeps a focused button from being pressed too, which on the save button would
    // save twice.
    if (event.key !== 'Enter' || event.target === cancel.current) return;
    event.preventDefault();
    save();
  });

  return (
    <>
      <div className={styles.Lists}>
        <List
          label={t('HostProfile.Hours.hour')}
          items={hours}
          selectedValue={hour}
          onSelect={(next) => {
            setHour(next);
            // Makes the minute in sight the wanted one. If "30" stood in for "00", it stays "30"
            // in the next hour that offers it instead of jumping back.
            setMinute(minute);
          }}
          control={hoursControl}
        />
        <span className={styles.Colon}>:</span>
        <List
          label={t('HostProfile.Hours.minutes')}
          items={minutes}
          selectedValue={minute}
          onSelect={setMinute}
          control={minutesControl}
        />
      </div>
      <ModalFooter className={styles.Footer}>
        <Button ref={cancel} type="button" size="S" invertedBorder onClick={onClose}>
          {t('HostProfile.Frame.cancel')}
        </Button>
        <Button type="button" size="S" onClick={save}>
          {t('HostProfile.Frame.save')}
        </Button>
      </ModalFooter>
    </>
  );
}
