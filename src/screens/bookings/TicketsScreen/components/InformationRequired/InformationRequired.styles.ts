/*
 * Styles for a white card that lies over a stretched picture of a ticket.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { Black, White } = Colours.Greyscale;

/**
 * The shadow properties work on iOS and `elevation` on Android, so they should be changed
 * together. The automatic width and height of the image override the file's own size, which would
 * otherwise keep it from filling the page.
 */
export const styles = StyleSheet.create({
  /** Keeps the button visible without scrolling, even on the smallest phone. */
  missingInformationContainer: {
    flex: 1,
    paddingTop: spaceTokens.xxxl,
    paddingHorizontal: spaceTokens.m,
    backgroundColor: White,
  },
  image: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  informationRequiredContainer: {
    padding: spaceTokens.m,
    borderRadius: spaceTokens.xs,
    backgroundColor: White,
    shadowColor: Black,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.16,
    shadowRadius: 16,
    elevation: 6,
  },
  informationRequiredDetails: { alignItems: 'center' },
  informationRequiredHeading: { marginTop: spaceTokens.s },
  addPassengerInformationButton: { marginTop: spaceTokens.l },
});
