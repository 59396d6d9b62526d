/*
 * Carries a value of unknown type, which the reducer stores as it is.
 */
import { createAction } from '@reduxjs/toolkit';

import { ACTION } from '../../vocabulary';

export const setPNRSurname = createAction<unknown>(ACTION.SET_PNR_SURNAME);
