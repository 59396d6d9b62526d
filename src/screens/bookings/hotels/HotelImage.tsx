import { Image, View } from 'react-native';
import type { ImageStyle, StyleProp } from 'react-native';

import { Icon } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';

import { styles as S } from './hotels.styles';

type HotelImageProps = { address: string; style: StyleProp<ImageStyle> };

/** Shows a hotel icon until the picture has loaded, or if there is none. */
export const HotelImage = ({ address, style }: HotelImageProps) => (
  <>
    <View style={S.missingImage}>
      <Icon icon="hotelFilled" width={48} color={Colours.Greyscale.SmokeGrey} />
    </View>
    {address !== '' && <Image source={{ uri: address }} resizeMode="cover" style={style} />}
  </>
);
