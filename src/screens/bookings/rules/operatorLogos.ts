import type { ImageSourcePropType } from 'react-native';

import corvanta from '@/assets/operators/corvanta.png';
import ligneLijn from '@/assets/operators/ligneLijn.png';
import sennet from '@/assets/operators/sennet.png';

/** By the service type of the train. Local trains from and to any Belgian station use "SB". */
export const Logos: Readonly<Record<string, ImageSourcePropType | undefined>> = {
  CV: corvanta,
  CR: corvanta,
  SN: sennet,
  SB: ligneLijn,
};
