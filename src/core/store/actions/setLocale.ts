import { updateLaunchDarklyContext } from '@/core/services/featureFlags';
import { getLocale, setTranslationsLocale } from '@/localisation';
import type { MarketCode } from '@/localisation';
import { getDefaultOdPairs, setStationData } from '@/stations';

import type { AppDispatch } from '../access';
import { setRTTIStationSelect } from '../legacy/rtti/actions';
import { setDefaultStations } from '../slices/bookingMagnet/slice';
import { updateLocaleState } from '../slices/locale/slice';

/**
 * The only way to change the market. The market code is set after the texts and stations, because
 * screens redraw when it changes, and before the feature flags, which read it from the store.
 */
export const setLocale =
  (market: MarketCode) =>
  (dispatch: AppDispatch): void => {
    setTranslationsLocale(getLocale(market));
    dispatch(setStationData(market));
    dispatch(setDefaultStations(market));

    const liveTrainEnds = getDefaultOdPairs(market);
    if (liveTrainEnds) setRTTIStationSelect(liveTrainEnds, dispatch);

    dispatch(updateLocaleState(market));
    void updateLaunchDarklyContext();
  };
