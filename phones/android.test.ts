/*
 * Runs the shared journey with the exported Android bundle.
 */
import { testPhone } from './journey';

testPhone('android');
