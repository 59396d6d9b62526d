/*
 * Builds the styles for the hotel card, the details sheet and the drawn map as three separate
 * sheets, then merges them into one flat object for the components. Spacing and colours come from
 * the shared tokens, while the heights of pictures and map are fixed numbers.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { xxs, xs, s, m, l, xl } = spaceTokens;
const { CloudGrey, MistGrey, SilverGrey } = Colours.Greyscale;
/**
 * The speech bubble and its corner must share this colour to look like one shape. The corner is
 * drawn from two borders, 8 wide and 6 high, and `bottom: -6` hangs it just below the bubble, so
 * that offset has to follow the border's height.
 */
const { PlumTint90 } = Colours.Shades;

/**
 * Shared by the card, the bubble, the grey boxes and the map. The card and the map also hide their
 * overflow, or their contents would cover the rounded corners.
 */
const RADIUS = 8;
const PIN_HEIGHT = 54;

/** The card in the list. */
const card = StyleSheet.create({
  container: {
    overflow: 'hidden',
    marginBottom: l,
    borderWidth: 1,
    borderRadius: RADIUS,
    borderColor: CloudGrey,
  },
  imageContainer: { height: 200, justifyContent: 'center', overflow: 'hidden' },
  cardImage: { width: '100%', aspectRatio: 1.3 },
  missingImage: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MistGrey,
  },
  infoContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: m,
    paddingVertical: l,
    paddingHorizontal: m,
  },
  textContainer: { flex: 1, gap: xs },
  /** Guests and nights, next to each other if there is room. */
  detailsContainer: { flexDirection: 'row', flexWrap: 'wrap', columnGap: m, rowGap: xxs },
  detail: { flexDirection: 'row', alignItems: 'center', gap: xs },
});

/** The sheet with a hotel's details. */
const details = StyleSheet.create({
  modalContainer: { flex: 1 },
  hotelImage: { width: '100%', height: 280 },
  hotelContainer: { padding: m },
  hotelReviews: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: m,
    rowGap: xs,
  },
  review: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: s },
  opinion: { flexShrink: 1 },
  bubble: {
    paddingVertical: xxs,
    paddingHorizontal: xs,
    borderRadius: RADIUS,
    borderBottomRightRadius: 0,
    backgroundColor: PlumTint90,
  },
  /** The pointed corner of the speech bubble. */
  bubbleTriangle: {
    position: 'absolute',
    right: 0,
    bottom: -6,
    borderLeftWidth: 8,
    borderTopWidth: 6,
    borderLeftColor: 'transparent',
    borderTopColor: PlumTint90,
  },
  stars: { flexDirection: 'row', alignItems: 'center', gap: xxs },
  duration: { marginTop: m },
  contentBox: { marginHorizontal: m, padding: m, borderRadius: RADIUS, backgroundColor: MistGrey },
  bookingBox: { flexDirection: 'row', justifyContent: 'space-between', gap: m },
  bookingPart: { flexShrink: 1 },
  infoBox: { marginTop: m },
  content: { marginBottom: m },
  telephone: { alignSelf: 'flex-start' },
  links: { gap: m, padding: m },
  map: { height: 170, overflow: 'hidden', borderRadius: RADIUS },
  description: { paddingHorizontal: m, paddingBottom: xl },
});

/**
 * Touches pass through the ground and whatever is drawn inside it. The streets are positioned
 * absolutely and take no room in the layout, so they don't push the pin out of the centre.
 */
const map = StyleSheet.create({
  mapGround: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: SilverGrey,
    pointerEvents: 'none',
  },
  streets: { ...StyleSheet.absoluteFill },
  pin: { width: 45, height: PIN_HEIGHT },
});

/**
 * If two sheets used the same name, the later one would replace the earlier style without a
 * warning, so names must stay unique across the three.
 */
export const styles = { ...card, ...details, ...map };
