import { useEffect, useEffectEvent, useState } from 'react';
import { suggestPlaces, type PlaceSearch, type SuggestedPlace } from 'platform/places';

/** The places that may be meant by a text. Those of the text before stay until there are others. */
export function usePlaceSuggestions(text: string, search: PlaceSearch) {
  const [found, setFound] = useState({ text: '', places: [] as SuggestedPlace[] });
  const ask = useEffectEvent(() => suggestPlaces(text, search));
  useEffect(() => {
    if (!text) return;
    let isWanted = true;
    const answer = (places: SuggestedPlace[]) => isWanted && setFound({ text, places });
    ask().then(answer, (failure: unknown) => {
      console.warn('suggestPlaces', failure);
      answer([]);
    });
    return () => {
      isWanted = false;
    };
  }, [text]);
  return { places: found.places, isAnswered: found.text === text };
}
