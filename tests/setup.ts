import { configure } from '@testing-library/react-native';

/** A busy machine takes its time; a test that passes doesn't wait for it. */
configure({ asyncUtilTimeout: 10_000 });
