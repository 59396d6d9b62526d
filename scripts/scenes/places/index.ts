/*
 * Merges the places of five modules into one record; for a repeated key, the later module wins.
 */
import { belgium } from './belgium';
import { britain } from './britain';
import { france } from './france';
import { germany } from './germany';
import { netherlands } from './netherlands';

export const places = { ...belgium, ...britain, ...france, ...germany, ...netherlands };
