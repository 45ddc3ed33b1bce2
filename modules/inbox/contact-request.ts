import { addDays } from 'date-fns';
import type { OfferRequestDraft } from 'core/records/message';
import type { LocalDateTime } from 'core/records/trip';
import { toDateString, type DateString } from 'core/time/days';
import { getHalfHourTimes, type TimeString } from 'core/time/times';

/** What a guest fills in to write to a host. The two forms keep their words apart, so that nobody sends what isn't on show. */
export interface ContactRequest {
  start: LocalDateTime;
  adults: number;
  children: number;
  /** Of a request for a personalized offer. */
  wishes: string;
  group: string;
  /** Of the other form. */
  question: string;
}

export type RequestType = OfferRequestDraft['requestType'];
export const LARGEST_GROUP = 20;

/** Tomorrow at noon: an hour that lies ahead of the host, too, wherever they live. */
export const tomorrow = (now = new Date()): LocalDateTime => `${toDateString(addDays(now, 1))}T12:00`;

export const isAhead = (start: LocalDateTime) => new Date(start) > new Date();

/** The start that somebody means by a day and a time. Where that time is over, it is the next one. */
export const startOn = (day: DateString, time: TimeString): LocalDateTime =>
  [time, ...getHalfHourTimes()].map((one): LocalDateTime => `${day}T${one}`).find(isAhead) ?? tomorrow();

interface Choice {
  adults: number;
  children: number;
  date: DateString | null;
  time: TimeString | null;
}

/** An empty form, with what the guest has chosen on the way to it. */
export const emptyRequest = ({ adults, children, date, time }: Choice): ContactRequest => ({
  start: date ? startOn(date, time ?? '12:00') : tomorrow(),
  adults,
  children,
  wishes: '',
  group: '',
  question: '',
});

/** A start that has gone by counts as not chosen. */
export const withStartAhead = (request: ContactRequest, otherwise = tomorrow()): ContactRequest =>
  isAhead(request.start) ? request : { ...request, start: otherwise };

/** The form as it was typed before. */
export const resumeRequest = (typed: ContactRequest, empty: ContactRequest): ContactRequest =>
  withStartAhead({ ...empty, ...typed }, empty.start);

/** A form that is opened anew: the words from before, with what has been chosen since. */
export const resumeWords = ({ wishes, group, question }: ContactRequest, empty: ContactRequest): ContactRequest => ({
  ...empty,
  wishes,
  group,
  question,
});

/** What the host gets to read. */
const wordsOf = ({ wishes, group, question }: ContactRequest, requestType: RequestType) =>
  requestType === 'MESSAGE' ? question : `Things I’d like to see:\n${wishes}\n\nMy group:\n${group}`;

export const toDraft = (
  request: ContactRequest,
  requestType: RequestType,
  about: Pick<OfferRequestDraft, 'to' | 'source' | 'experience_id' | 'budget_per_person'>,
): OfferRequestDraft => ({
  ...about,
  requestType,
  body: wordsOf(request, requestType),
  date: request.start,
  number_of_people: request.adults + request.children,
  number_of_children: request.children,
});
