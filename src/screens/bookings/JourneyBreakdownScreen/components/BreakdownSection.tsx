import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { Line, Svg } from 'react-native-svg';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { getImageAspectRatio } from '@/components/shared/getImageAspectRatio';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { useFontScale } from '@/platform/text';

export type BreakdownSectionProps = {
  stationName: string;
  /** The station's own time. */
  time?: string;
  logo?: ImageSourcePropType;
  /** The operator's name, for screen readers. */
  operator?: string;
  colour: string;
  /** How the traveller goes on from here: by train, or by changing trains. */
  line?: 'train' | 'change';
  children?: ReactNode;
};

/** One station on the line, with everything there is to know about it. */
export const BreakdownSection = ({
  stationName,
  time,
  logo,
  operator,
  colour,
  line,
  children,
}: BreakdownSectionProps) => {
  const flexBasis = NARROWEST_NAME * useFontScale();
  return (
    <View style={styles.section}>
      <View style={styles.track}>
        {line && <TrackLine colour={colour} isDashed={line === 'change'} />}
        <View style={[styles.dot, { backgroundColor: colour }]} />
      </View>
      <View style={[styles.content, line && styles.aboveNext]}>
        <View style={styles.station}>
          <CorvantaText variant="BodyLBold" margin={0} style={[styles.name, { flexBasis }]}>
            {stationName}
          </CorvantaText>
          {logo && (
            <Image
              source={logo}
              aria-label={operator}
              resizeMode="contain"
              style={[styles.logo, { aspectRatio: getImageAspectRatio(logo) }]}
            />
          )}
        </View>
        {time && (
          <CorvantaText variant="FunctionalHeadingM" margin={0}>
            {time}
            <CorvantaText variant="BodyM" colour={Colours.Greyscale.SteelGrey}>
              {` (${i18n.t('journeyBreakdownScreen.label.local')})`}
            </CorvantaText>
          </CorvantaText>
        )}
        {children}
      </View>
    </View>
  );
};

/** Reaches the dot of the next section, which is drawn over its end. */
const TrackLine = ({ colour, isDashed }: { colour: string; isDashed: boolean }) => (
  <View style={styles.line}>
    <Svg width={LINE_WIDTH} height="100%">
      <Line
        x1={LINE_WIDTH / 2}
        x2={LINE_WIDTH / 2}
        y1={0}
        y2="100%"
        stroke={colour}
        strokeWidth={LINE_WIDTH}
        strokeDasharray={isDashed ? [4, 4] : undefined}
      />
    </Svg>
  </View>
);

const TRACK_WIDTH = 35;
const DOT_SIZE = 12;
const LINE_WIDTH = 2;
/** The line height of a station's name. */
const NAME_HEIGHT = 24;
/** In less room the operator's logo stands below the name. */
const NARROWEST_NAME = 100;

const styles = StyleSheet.create({
  section: { flexDirection: 'row' },
  track: { width: TRACK_WIDTH },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    marginTop: (NAME_HEIGHT - DOT_SIZE) / 2,
    borderRadius: DOT_SIZE / 2,
  },
  line: {
    position: 'absolute',
    top: NAME_HEIGHT / 2,
    bottom: -NAME_HEIGHT / 2,
    left: (DOT_SIZE - LINE_WIDTH) / 2,
  },
  content: { flex: 1, gap: spaceTokens.xs },
  aboveNext: { paddingBottom: spaceTokens.l },
  station: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    gap: spaceTokens.xs,
  },
  name: { flexGrow: 1, flexShrink: 1 },
  logo: { height: 24 },
});
