import { format, isEqual, isValid, parse, set } from 'date-fns';
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { toDateString } from 'core/time/days';
import { Button } from 'modules/ui/components/buttons/Button';
import { DateTimePicker, type DateTimeOffer } from 'modules/ui/components/dates/DateTimePicker';
import { LoadFailed } from 'modules/page/components/Loaded';
import styles from './DateTimePickerModal.module.css';
import { LocalNotAvailableSheet, type LocalsOfDay } from './LocalNotAvailableSheet';
import { Modal, ModalBody, ModalFooter } from 'modules/ui/components/layers/Modal';
import { TopBar } from 'modules/ui/components/layout/TopBar';

interface Props extends DateTimeOffer, LocalsOfDay {
  showModal: boolean;
  /** "yyyy-MM-dd'T'HH:mm"; later on only another day counts. Today at 18 hours when missing. */
  initialDate?: string;
  title?: string;
  buttonText?: string;
  /** Takes the choice as "yyyy-MM-dd'T'HH:mm" when it is saved. */
  onDateUpdate: (dateTime: string) => void;
  /** Saves on the way back too. */
  updateOnClose?: boolean;
  /** After saving. */
  onNext: () => void;
  onClose: () => void;
  /** There is nothing to save. */
  isDisabled?: boolean;
  /** Asks for the times again, which couldn't be loaded. */
  retry?: () => void;
  onDateChange?: (date: Date) => void;
  onTimeChange?: (date: Date) => void;
}

const PATTERN = "yyyy-MM-dd'T'HH:mm";

function readStart(text = '') {
  const start = parse(text, PATTERN, new Date());
  return isValid(start) ? start : set(new Date(), { hours: 18 });
}

/** Chooses the day and the time of a tour. The choice stays in here until it is saved. */
export function DateTimePickerModal(props: Props) {
  const { showModal, title, buttonText, onDateUpdate, updateOnClose, onNext, onClose, experience, allHostTimes } = props;
  const { availableDays, availableTimes, isLoadingTimes, preferredHost, availableTimesInUsersTimezone } = props;
  const { t } = useTranslation();
  const [value, setValue] = useState(() => readStart(props.initialDate));
  const [startDay, setStartDay] = useState(props.initialDate?.split('T')[0]);
  const day = props.initialDate?.split('T')[0];
  // The day on show may have been taken, or be over, while the choice stood open.
  if (day !== startDay) {
    setStartDay(day);
    if (day && day !== toDateString(value)) setValue(readStart(props.initialDate));
  }

  const change = (next: Date, report?: (date: Date) => void) => {
    if (isEqual(next, value)) return;
    setValue(next);
    report?.(next);
  };
  const selectTime = (time: string) => {
    const [hours, minutes] = time.split(':').map(Number);
    change(set(value, { hours, minutes }), props.onTimeChange);
  };
  const save = () => {
    const [day, time] = format(value, PATTERN).split('T') as [string, string];
    // A time that was there before the day's times came is none of them.
    const isOffered = !availableTimes?.length || availableTimes.includes(time);
    onDateUpdate(`${day}T${isOffered ? time : availableTimes[0]}`);
  };

  return (
    <>
      <Modal
        show={showModal}
        fullscreen
        hideClose
        portalId="dateTimePickerModal"
        className={styles.dateTimePickerModal}
        onClose={onClose}
      >
        <TopBar
          title={<h2 className={styles.Title}>{title || t('UserEnvironment.DatePicker.selectDateAndTime')}</h2>}
          onBack={() => {
            if (updateOnClose) save();
            onClose();
          }}
        />
        <ModalBody className={styles.dateTimePickerModalBody}>
          <DateTimePicker
            date={value}
            onSelectDate={(day) =>
              change(set(value, { year: day.getFullYear(), month: day.getMonth(), date: day.getDate() }), props.onDateChange)
            }
            onSelectTime={selectTime}
            availableDays={availableDays}
            availableTimes={availableTimes}
            isLoadingTimes={isLoadingTimes}
            isFull={props.isFull}
            preferredHost={preferredHost}
            availableTimesInUsersTimezone={availableTimesInUsersTimezone}
          />
          {props.retry && <LoadFailed retry={props.retry} />}
        </ModalBody>
        <ModalFooter className={styles.dateTimePickerModalFooter}>
          <Button
            gradient
            className={styles.dateTimePickerModalFooterButton}
            isLoading={isLoadingTimes}
            disabled={props.isDisabled}
            onClick={() => {
              save();
              onNext();
            }}
          >
            {buttonText || t('Forms.Buttons.save')}
          </Button>
        </ModalFooter>
      </Modal>
      {preferredHost && (
        <LocalNotAvailableSheet
          experience={experience}
          hostId={preferredHost.id}
          hostName={preferredHost.firstName}
          selectedDate={value}
          allHostTimes={allHostTimes}
          isLoadingTimes={isLoadingTimes}
        />
      )}
    </>
  );
}
