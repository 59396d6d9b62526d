import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';

import type { Network } from './contract';

// Otherwise the package would check the connection with someone else's server.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const network: Network = {
  onChange: listener =>
    NetInfo.addEventListener(({ type }) => listener(type === NetInfoStateType.none)),
};
