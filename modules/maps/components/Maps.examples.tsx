/*
 * Shows the map pieces in four cases: a fixed experience, a fixed meeting point, a pin that can be
 * dragged and a place found by typing. The last two need state, so each has a small component that
 * holds it and hands changes back down to Map.
 */
import { useState } from 'react';
import type { Examples } from 'modules/ui/examples';
import { ExperienceMap } from './ExperienceMap';
import { Map } from './Map';
import { PlaceAutocomplete } from './PlaceAutocomplete';

const ROME = { lat: 41.8986, lng: 12.4769 };

function ChosenPlace() {
  const [location, setLocation] = useState({ lat: 48.8566, lng: 2.3522 });
  return (
    <>
      <Map location={location} draggable setLocation={(lat, lng) => setLocation({ lat, lng })} />
      <p>
        {location.lat.toFixed(4)}, {location.lng.toFixed(4)}
      </p>
    </>
  );
}

/**
 * Text and location are separate state: typing changes only the text, and the map moves once the
 * chosen place has been located.
 */
function FoundPlace() {
  const [text, setText] = useState('Rome');
  const [location, setLocation] = useState(ROME);
  return (
    <>
      <PlaceAutocomplete
        placeholder="Where will you meet your guests?"
        types={['geocode', 'establishment']}
        value={text}
        onType={setText}
        onLocate={setLocation}
      />
      <Map location={location} />
    </>
  );
}

const examples: Examples = {
  title: 'Maps',
  cases: {
    'Where an experience begins': <ExperienceMap latitude={ROME.lat} longitude={ROME.lng} />,
    'A meeting point': <Map location={ROME} fullscreenControl />,
    'A place to choose': <ChosenPlace />,
    'A place to find': <FoundPlace />,
  },
};
export default examples;
