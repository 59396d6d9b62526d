export { createRecordedClient as createFeatureFlagClient } from './recorded';
