/*
 * Draws a single row with a tick, a title and an arrow, shown when no passenger lacks information.
 * The whole row is one press target and calls `onOpen`, so the form can still be opened. The title
 * takes up the free width, which pushes the arrow to the far edge.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';

import { styles } from './PassengerInformationBanner.styles';

export const PassengerInformationBannerComplete = ({ onOpen }: { onOpen: () => void }) => (
  <Touchable
    testID="passenger-information-banner-complete"
    pressedOpacity={CARD_PRESSED_OPACITY}
    onPress={onOpen}
    style={styles.complete}
  >
    <Icon icon="tickInCircleFilled" width={16} color={Colours.Messaging.SuccessGreen} />
    <CorvantaText variant="BodyLBold" style={styles.title}>
      {i18n.t('passengerInformationBannerComplete.title')}
    </CorvantaText>
    <Icon icon="chevronRight" width={17} color={Colours.Greyscale.Black} />
  </Touchable>
);
