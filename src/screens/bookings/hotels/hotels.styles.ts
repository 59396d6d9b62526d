import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { xxs, xs, s, m, l, xl } = spaceTokens;
const { CloudGrey, MistGrey, SilverGrey } = Colours.Greyscale;
const { PlumTint90 } = Colours.Shades;

const RADIUS = 8;
const PIN_HEIGHT = 54;

/** The card in the list. */
const card = StyleSheet.create({
  Container: {
    overflow: 'hidden',
    marginBottom: l,
    borderWidth: 1,
    borderRadius: RADIUS,
    borderColor: CloudGrey,
  },
  ImageContainer: { height: 200, justifyContent: 'center', overflow: 'hidden' },
  CardImage: { width: '100%', aspectRatio: 1.3 },
  MissingImage: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MistGrey,
  },
  InfoContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: m,
    paddingVertical: l,
    paddingHorizontal: m,
  },
  TextContainer: { flex: 1, gap: xs },
  /** Guests and nights, side by side while there is room. */
  DetailsContainer: { flexDirection: 'row', flexWrap: 'wrap', columnGap: m, rowGap: xxs },
  Detail: { flexDirection: 'row', alignItems: 'center', gap: xs },
});

/** The sheet of one hotel. */
const details = StyleSheet.create({
  ModalContainer: { flex: 1 },
  HotelImage: { width: '100%', height: 280 },
  HotelContainer: { padding: m },
  HotelReviews: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: m,
    rowGap: xs,
  },
  Review: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: s },
  Opinion: { flexShrink: 1 },
  Bubble: {
    paddingVertical: xxs,
    paddingHorizontal: xs,
    borderRadius: RADIUS,
    borderBottomRightRadius: 0,
    backgroundColor: PlumTint90,
  },
  /** The bubble's tail, at the corner that isn't round. */
  BubbleTriangle: {
    position: 'absolute',
    right: 0,
    bottom: -6,
    borderLeftWidth: 8,
    borderTopWidth: 6,
    borderLeftColor: 'transparent',
    borderTopColor: PlumTint90,
  },
  Stars: { flexDirection: 'row', alignItems: 'center', gap: xxs },
  Duration: { marginTop: m },
  ContentBox: { marginHorizontal: m, padding: m, borderRadius: RADIUS, backgroundColor: MistGrey },
  BookingBox: { flexDirection: 'row', justifyContent: 'space-between', gap: m },
  BookingPart: { flexShrink: 1 },
  InfoBox: { marginTop: m },
  Content: { marginBottom: m },
  Telephone: { alignSelf: 'flex-start' },
  Links: { gap: m, padding: m },
  Map: { height: 170, overflow: 'hidden', borderRadius: RADIUS },
  Description: { paddingHorizontal: m, paddingBottom: xl },
});

const map = StyleSheet.create({
  MapGround: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: SilverGrey,
    pointerEvents: 'none',
  },
  Streets: { ...StyleSheet.absoluteFill },
  Pin: { width: 45, height: PIN_HEIGHT },
});

export const styles = { ...card, ...details, ...map };
