import { useEffect, type ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { hub } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import { Switch, useLocation, useParams } from 'core/navigation/router';
import { experiencePath } from 'modules/experience/route-id';
import { PeopleSelectorOverlay } from 'modules/search/components/guests/PeopleSelectorOverlay';
import { DateTimeDialog } from './DateTimeDialog';
import { openContactForm } from './host-contact';
import type { Picker } from './use-picker';

/** The address of the picker without a dialog, with what is chosen. */
const pickerAddress = ({ experience }: Picker) => experiencePath(experience, 'locals/') + browserHistory.location.search;

/** What opens over the host picker, each under an address of its own. */
export function PickerDialogs({ picker }: { picker: Picker }) {
  const close = () => browserHistory.goBack(pickerAddress(picker));
  const below = (path: string, dialog: ReactNode) => ({ path: `/experience/:id/locals/${path}`, render: () => dialog });
  const ofHost = <OfHost picker={picker} close={close} />;
  const routes = [
    below('filters/guests', <Guests picker={picker} close={close} />),
    below('filters/date-time', <DateTimeDialog picker={picker} close={close} />),
    below(':hostId/filters/date-time', ofHost),
    below('host/:hostId/agenda', ofHost),
    below('contact/:form', <ContactForm picker={picker} />),
  ];
  return <Switch routes={routes} location={useLocation()} />;
}

interface DialogProps {
  picker: Picker;
  close: () => void;
}

function Guests({ picker, close }: DialogProps) {
  const { experience, adults, children, isTooLarge } = picker;
  const { t } = useTranslation();
  const party = { adults, children };
  return (
    <PeopleSelectorOverlay
      {...party}
      maxPeople={experience.maxPeople}
      experience={experience}
      error={isTooLarge ? t('ExperiencePage.BookBlock.maxGroupSize', { maxPeople: experience.maxPeople }) : undefined}
      onNumberOfPeopleChanged={(nrOfAdults, nrOfChildren) =>
        hub.flux.actions.experiencefilter.setGuests({ nrOfAdults, nrOfChildren })
      }
      onClose={close}
    />
  );
}

/** The days and times of one host, who is chosen with them. */
function OfHost({ picker, close }: DialogProps) {
  const { hostId } = useParams();
  const host = picker.hosts.find(({ id }) => id === hostId);
  return <DateTimeDialog picker={picker} host={host} close={close} />;
}

/** The form has a place of its own, over the picker. */
function ContactForm({ picker }: { picker: Picker }) {
  const { form = '' } = useParams();
  const hostId = picker.selected?.id;
  useEffect(() => {
    if (!hostId) return;
    browserHistory.replace(pickerAddress(picker));
    openContactForm(picker.experience, hostId, form);
    // oxlint-disable-next-line react/exhaustive-deps -- once there is a host to write to
  }, [hostId]);
  return null;
}
