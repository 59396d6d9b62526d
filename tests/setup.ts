import { configure } from '@testing-library/react-native';

/** A high limit for busy machines. Tests that pass don't take longer because of it. */
configure({ asyncUtilTimeout: 10_000 });

/** Without it nobody could sign in: the package only works on a phone. */
jest.mock('expo-secure-store', () => require('@/platform/keystore/testSecureStore').secureStore);
