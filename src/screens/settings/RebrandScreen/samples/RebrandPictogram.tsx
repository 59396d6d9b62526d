/*
 * Explains in a short text how pictograms differ from icons, then draws a tile for each entry of
 * PICTOGRAMS_LIST.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import type { PictogramName } from '@/components/shared/Pictogram';
import { PICTOGRAMS_LIST } from '@/components/shared/Pictogram/pictograms';

import { Tiles } from '../components/Tiles';

/**
 * The cast restores the name type that Object.keys widens to string. No colour is passed, in line
 * with the text above the tiles.
 */
export const RebrandPictogram = () => (
  <>
    <CorvantaText>
      As opposed to the Icon component, this component does not support dynamic colours. A pictogram
      may be available in 3 different variants (solid / light / dark) and can receive a size prop to
      scale to the desired size.
    </CorvantaText>
    <Tiles
      names={Object.keys(PICTOGRAMS_LIST) as PictogramName[]}
      draw={name => <Pictogram icon={name} size={32} />}
    />
  </>
);
