/*
 * Compares the configured environment name exactly, so "production" in lower case is neither
 * production nor tracked.
 */
import { ANALYTICS_ENVIRONMENT } from '@/config/services';

export const getEnv = () => ANALYTICS_ENVIRONMENT;

export const isProduction = () => getEnv() === 'Production';

export const isTrackedEnvironment = () => isProduction() || getEnv() === 'Staging';
