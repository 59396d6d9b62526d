import type { GetPictureSize } from './contract';

/** The browser's bundle holds each picture as a record, not as a number. */
export const getPictureSize: GetPictureSize = picture => picture as ReturnType<GetPictureSize>;
