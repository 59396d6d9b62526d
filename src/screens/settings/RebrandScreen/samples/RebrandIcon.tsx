/*
 * Draws a tile for each entry of ICONS_LIST, so a new icon appears here without a change.
 */
import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { ICONS_LIST } from '@/components/shared/Icon/icons';
import { Colours } from '@/components/shared/tokens';

import { Tiles } from '../components/Tiles';

/**
 * Object.keys returns plain strings, hence the cast.
 */
export const RebrandIcon = () => (
  <Tiles
    names={Object.keys(ICONS_LIST) as IconName[]}
    draw={name => <Icon icon={name} width={32} height={32} color={Colours.Core.CoreNavy} />}
  />
);
