/*
 * Shows the pickers for dates, people and a host's times, with small components that play the part
 * of the page: they hold the chosen values in state and feed them back as props. The sample days
 * are counted from the day of loading, so they do not grow old. The host example joins three
 * pieces of data that must agree: the hosts' ids, the table of times and the day now chosen.
 */
import { addDays, startOfDay } from 'date-fns';
import { useState } from 'react';
import { NOW_AT_LOAD, toDateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { ExampleOpener } from 'modules/ui/ExampleOpener';
import type { Examples } from 'modules/ui/examples';
import { DatePickerOverlay } from 'modules/ui/components/dates/DatePickerOverlay';
import { DateTimePicker } from 'modules/ui/components/dates/DateTimePicker';
import { useDayRange } from 'modules/ui/components/dates/use-day-range';
import { DateTimePickerModal } from './DateTimePickerModal';
import { PeopleSelectorOverlay } from 'modules/search/components/guests/PeopleSelectorOverlay';

const today = startOfDay(NOW_AT_LOAD);
/**
 * Returns a new Date at each call, so a caller may change the result without moving today.
 */
const inDays = (days: number) => addDays(today, days);
const afternoon: TimeString[] = ['13:00', '15:30', '18:00', '20:00'];

/**
 * The advertised 49 equals the entry under 4, and centValue is that same amount times a hundred;
 * keep them in step when changing a price.
 */
const tour = {
  is_family_friendly: true,
  pricing: {
    searchable_price: { 1: 98, 2: 62, 3: 54, 4: 49 },
    advertised_price_origin: { amount: { value: 49, centValue: 4900 } },
  },
};

/** Noor has no time on any second day. */
const hosts = ['Noor', 'Matteo', 'Ada', 'Kenji'].map((firstName, index) => ({
  id: String(index),
  firstName,
  photo: `/cloudinary/image/upload/faces/${firstName.toLowerCase()}.jpg`,
}));
/**
 * Maps a date to the times of each host by id, for 60 days from today. Key 0 is Noor and 1 is
 * Matteo, since the ids above are their indexes as text. Today has index 0, so Noor has the
 * afternoon; tomorrow, index 1, she has an empty list. The last two hosts have no entry at all.
 */
const allHostTimes = Object.fromEntries(
  Array.from({ length: 60 }, (_day, index) => [
    toDateString(inDays(index)),
    { data: { 0: index % 2 ? [] : afternoon, 1: afternoon } },
  ]),
);

/**
 * Leaving showNow out hides the quick choices altogether; false would show them without "now", and
 * true asks for both.
 */
function Dates({ close, showNow }: { close: () => void; showNow?: boolean }) {
  const { from, to, pick, clear } = useDayRange({ from: inDays(2), to: inDays(5) });
  return (
    <DatePickerOverlay
      startDate={today}
      selectedFrom={from}
      selectedTo={to}
      onSelectDay={pick}
      resetDates={clear}
      showAvailabilityOptions={{ show: showNow !== undefined, showNow: !!showNow }}
      onClickNow={close}
      onClickToday={close}
      onClickTomorrow={close}
      onClose={close}
    />
  );
}

function People({ close }: { close: () => void }) {
  // The overlay reports both numbers at once, so the party is replaced whole. It starts with 3
  // people out of the 8 allowed.
  const [party, setParty] = useState({ adults: 2, children: 1 });
  return (
    <PeopleSelectorOverlay
      {...party}
      maxPeople={8}
      experience={tour}
      onNumberOfPeopleChanged={(adults, children) => setParty({ adults, children })}
      onClose={close}
    />
  );
}

/**
 * Drawn whether show is true or not, so the saved moment and the chosen day outlive a closing of
 * the modal.
 */
function Moment({ show, close, isLoading }: { show: boolean; close: () => void; isLoading?: boolean }) {
  // Undefined until the first save, then text such as 2025-06-16T19:00, which goes back in as the
  // initial date and is printed as "2025-06-16, 19:00".
  const [saved, setSaved] = useState<string>();
  const [day, setDay] = useState(today);
  // Looks up the times of host 0, the preferred one. A day past the table's 60 has no entry and
  // gives an empty list.
  const times = allHostTimes[toDateString(day)]?.data[0] ?? [];
  return (
    <>
      {saved && <p>{saved.replace('T', ', ')}</p>}
      <DateTimePickerModal
        showModal={show}
        initialDate={saved}
        preferredHost={hosts[0]}
        experience={{ data: { hosts, pretty_url: 'noor-s-city-0a1b2c3d' } }}
        allHostTimes={allHostTimes}
        availableTimes={times}
        isLoadingTimes={isLoading}
        availableTimesInUsersTimezone
        onDateChange={setDay}
        onDateUpdate={setSaved}
        onNext={close}
        onClose={close}
      />
    </>
  );
}

function DayAndTime() {
  // setHours returns a number of milliseconds, hence the Date around it: tomorrow at 18:00.
  const [date, setDate] = useState(new Date(inDays(1).setHours(18)));
  // setHours changes its Date in place, so it works on a copy; without it, the date held in state
  // or handed over by the picker would change too.
  const at = (day: Date, hours: number, minutes: number) => new Date(new Date(day).setHours(hours, minutes));
  return (
    <div style={{ width: '20rem', maxWidth: '100%', height: '32rem', display: 'grid' }}>
      <DateTimePicker
        date={date}
        onSelectDate={(day) => setDate(at(day, date.getHours(), date.getMinutes()))}
        onSelectTime={(time) => {
          // '15:30' becomes 15 and 30, which are set on the day already chosen; picking a day does
          // the reverse and keeps the time.
          const [hours, minutes] = time.split(':').map(Number);
          setDate(at(date, hours!, minutes!));
        }}
      />
    </div>
  );
}

/**
 * The three overlays exist only while show is true, so their state starts afresh at each opening,
 * unlike that of the modal in the two examples after them.
 */
const examples: Examples = {
  title: 'Date and people',
  cases: {
    'A range': <ExampleOpener label="Any day">{(show, close) => show && <Dates close={close} />}</ExampleOpener>,
    'With quick choices': <ExampleOpener label="When?">{(show, close) => show && <Dates close={close} showNow />}</ExampleOpener>,
    People: <ExampleOpener label="Who comes along?">{(show, close) => show && <People close={close} />}</ExampleOpener>,
    'A day and a time of one host': (
      <ExampleOpener label="Book Noor">{(show, close) => <Moment show={show} close={close} />}</ExampleOpener>
    ),
    'While times are loading': (
      <ExampleOpener label="Any host">{(show, close) => <Moment show={show} close={close} isLoading />}</ExampleOpener>
    ),
    'Any half hour': <DayAndTime />,
  },
};
export default examples;
