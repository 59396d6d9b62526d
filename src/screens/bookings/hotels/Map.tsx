import { Image, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import pin from '@/assets/iconPin.png';
import { Colours } from '@/components/shared/tokens';
import { StillMap } from '@/platform/map';

import { styles as S } from './hotels.styles';

type MapProps = {
  /** In decimal degrees, like the longitude. */
  latitude: string;
  longitude: string;
  altitude?: number;
};

/** A static map of the hotel's position. Presses go to the element around it. */
export function Map({ latitude, longitude, altitude }: MapProps) {
  const marker = <Image source={pin} resizeMode="contain" style={S.pin} />;
  return (
    <View style={S.mapGround}>
      {StillMap ? (
        <StillMap
          latitude={Number.parseFloat(latitude)}
          longitude={Number.parseFloat(longitude)}
          altitude={altitude}
          pin={marker}
          pinHeight={S.pin.height}
        />
      ) : (
        <>
          <View style={S.streets}>
            <DrawnStreets />
          </View>
          {marker}
        </>
      )}
    </View>
  );
}

const { InfoBlueLight, SuccessGreenLight } = Colours.Messaging;

/** Generic streets, to show that there is a map to open. */
const DrawnStreets = () => (
  <Svg width="100%" height="100%" viewBox="0 0 360 170" preserveAspectRatio="xMidYMid slice">
    <Path d="M250 0h110v62l-92 18z" fill={SuccessGreenLight} />
    <Path d="M0 128q90-34 170 4t190-10v48H0z" fill={InfoBlueLight} />
    <Path
      d="M-5 40L365 96M60-5L96 175M170-5l20 180M268-5l24 180M-5 88l200 30M190 20l175-12"
      stroke={Colours.Greyscale.White}
      strokeWidth={9}
    />
  </Svg>
);
