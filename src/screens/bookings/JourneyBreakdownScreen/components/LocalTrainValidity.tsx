import { Button, ButtonSize, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import { openUrl } from '@/core/services/links';
import { INBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import { i18n } from '@/localisation';

/** When the ticket is valid on local trains in Belgium, and where to find their times. */
export const LocalTrainValidity = ({ direction }: { direction: JourneyDirection }) => (
  <>
    <CorvantaText variant="BodyM" margin={0}>
      {i18n.t(
        direction === INBOUND
          ? 'journeyBreakdownScreen.legMessage.abs.origin'
          : 'journeyBreakdownScreen.legMessage.abs.destination',
      )}
    </CorvantaText>
    <CorvantaText variant="BodyS" colour={Colours.Greyscale.SteelGrey} margin={0}>
      {i18n.t('journeyBreakdownScreen.legMessage.abs.footnote')}
    </CorvantaText>
    <Button
      text={i18n.t('journeyBreakdownScreen.abs.button.text')}
      variant={ButtonTypes.SECONDARY}
      size={ButtonSize.SMALL}
      rightIcon="link"
      rightIconSize={14}
      testId="abs-link"
      onPressHandler={() => void openUrl(i18n.t('journeyBreakdownScreen.abs.button.url'))}
    />
  </>
);
