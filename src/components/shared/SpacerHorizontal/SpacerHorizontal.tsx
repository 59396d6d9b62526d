/*
 * Leaves a gap between neighbours in a row, as wide as the given token.
 */
import { View } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';
import type { SpaceToken } from '@/components/shared/tokens';

export function SpacerHorizontal({ spaceToken }: { spaceToken: SpaceToken }) {
  return <View style={{ width: spaceTokens[spaceToken] }} />;
}
