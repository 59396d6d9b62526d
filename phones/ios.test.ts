/*
 * Runs the shared journey with the exported iOS bundle.
 */
import { testPhone } from './journey';

testPhone('ios');
