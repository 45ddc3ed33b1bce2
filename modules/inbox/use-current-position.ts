/*
 * Asks the browser for the position after mounting and again after each onRefresh, which raises
 * the attempt and so runs the effect anew.
 */
import { useEffect, useState } from 'react';

interface PositionState {
  loading: boolean;
  data?: GeolocationPosition;
  error: boolean;
}

const ASKING: PositionState = { loading: true, error: false };
const OPTIONS: PositionOptions = { enableHighAccuracy: true, timeout: 10_000, maximumAge: 10_000 };
/** So that somebody who asks again sees that something happens. */
const PAUSE = 200;

/** Where the device is; asked once, and again on demand. */
export function useCurrentPosition() {
  const [state, setState] = useState(ASKING);
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    // A request for the position can't be called back once made, so its late answer is ignored
    // after unmounting or a newer attempt.
    let isWanted = true;
    const ask = () =>
      navigator.geolocation?.getCurrentPosition(
        (data) => isWanted && setState({ loading: false, data, error: false }),
        () => isWanted && setState({ loading: false, error: true }),
        OPTIONS,
      );
    const waiting = setTimeout(ask, attempt ? PAUSE : 0);
    return () => {
      isWanted = false;
      clearTimeout(waiting);
    };
  }, [attempt]);
  return {
    ...state,
    onRefresh() {
      // Also drops the former position, as ASKING holds no data.
      setState(ASKING);
      setAttempt(attempt + 1);
    },
  };
}
