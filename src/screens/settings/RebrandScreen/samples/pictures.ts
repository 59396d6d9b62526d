/*
 * Wraps two bundled images in objects for the picture samples.
 */
import hotel from '@/assets/clubCorvanta/accorHotels.jpg';
import seat from '@/assets/clubCorvanta/imageStandardOrbelle.png';

export const samplePictures = [{ uri: hotel }, { uri: seat }];
