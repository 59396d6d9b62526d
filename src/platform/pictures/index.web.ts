import type { GetPictureSize } from './contract';

/** In the browser's bundle a picture is an object, not a number. */
export const getPictureSize: GetPictureSize = picture => picture as ReturnType<GetPictureSize>;
