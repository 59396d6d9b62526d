import { createSlice } from '@reduxjs/toolkit';

import { initialPdfs } from './state';

/** Changed only by the outcomes of the menu downloads. */
const pdfsSlice = createSlice({ name: 'pdfs', initialState: initialPdfs, reducers: {} });

export default pdfsSlice.reducer;
