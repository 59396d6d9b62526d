import NetInfo from '@react-native-community/netinfo';

import type { Network } from './contract';

// The package would also ask a foreign server whether there is an internet.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const network: Network = {
  onChange: listener => NetInfo.addEventListener(listener),
};
