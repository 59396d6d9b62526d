/*
 * Shows a text with a switch in four forms: with an icon and extra content, without an icon,
 * disabled, and active from the start. The extra content is passed as children and may be another
 * component or plain text.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { TextWithSwitch } from '@/components/shared/TextWithSwitch';
import { Colours } from '@/components/shared/tokens';

/**
 * Stands in for the handlers, so flipping a switch changes nothing outside the component.
 */
const ignore = () => {};

/**
 * The last two samples pass no children and no accessibility texts, so they show the component
 * with little more than its title and icon.
 */
export const RebrandTextWithSwitch = () => (
  <>
    <TextWithSwitch
      title="Verdel Pass"
      icon="tickets"
      onSwitch={ignore}
      switchAccessibilityLabel="Verdel Pass"
      switchAccessibilityHint="Use your Verdel Pass"
    >
      <TextWithIcon
        icon="tickInCircle"
        iconPosition="right"
        colourVariant="blue"
        textVariant="BodyM"
      >
        Premium pass applied
      </TextWithIcon>
    </TextWithSwitch>
    <TextWithSwitch
      title="Without icon"
      onSwitch={ignore}
      switchAccessibilityLabel="Wheelchair user"
      switchAccessibilityHint="Is the booking for a wheelchair user"
    >
      <CorvantaText variant="BodyM" colour={Colours.Greyscale.SteelGrey}>
        Bookings are limited to one wheelchair space and one companion seat. Both passengers enjoy a
        concessionary fare.
      </CorvantaText>
    </TextWithSwitch>
    <TextWithSwitch title="Disabled switch" icon="tick" onSwitch={ignore} disableSwitch />
    <TextWithSwitch title="Active by default" icon="location" onSwitch={ignore} active />
  </>
);
