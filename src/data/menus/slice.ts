/*
 * Stores the entity tags of a language's menus when a download or a check is fulfilled; pending
 * and rejected ones change nothing.
 */
import { createSlice } from '@reduxjs/toolkit';

import { menuCheck, menuDownload } from './actions';
import { initialPdfs } from './state';

/** Changed only by the results of menu downloads. */
const pdfsSlice = createSlice({
  name: 'pdfs',
  initialState: initialPdfs,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(menuDownload.fulfilled, ({ onBoardMenu }, { payload, meta }) => {
        onBoardMenu.directoriesCreated = true;
        // Replaces the whole record, so a tag that the server no longer sends is dropped.
        onBoardMenu.menuEtags[meta.arg.lang] = payload.etags;
      })
      .addCase(menuCheck.fulfilled, ({ onBoardMenu }, { payload, meta }) => {
        onBoardMenu.menuEtags[meta.arg.lang] = payload.etags;
      }),
});

export default pdfsSlice.reducer;
