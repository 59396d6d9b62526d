/*
 * Selects a country, either a given one or the one that fits the market in the store.
 */
import { createAction } from '@reduxjs/toolkit';

import { getLocaleMarket } from '@/localisation/markets';

import type { AppDispatch } from '../../access';
import type { RootState } from '../../rootState';
import { ACTION } from '../../vocabulary';
import type { Country } from './state';

export const setCountry = createAction<Country>(ACTION.SET_COUNTRY);

/** The first group contains the countries that have their own market. */
export const setDefaultCountry = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { countryData, locale } = getState();
  const marketCountries = countryData.countryData[0]?.data ?? [];
  const market = getLocaleMarket(locale.locale);

  // Codes are stored in capitals, so `BE` is compared as `be`. Without a match the group's first
  // country is taken, and an empty group selects nothing.
  const country =
    marketCountries.find(({ code }) => code.toLowerCase() === market) ?? marketCountries[0];
  if (country) dispatch(setCountry(country));
};
