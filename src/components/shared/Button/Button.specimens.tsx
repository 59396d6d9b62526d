/*
 * Samples of the button for each variant, for the disabled and busy states, and for its sizes,
 * icons and long labels. Variants with an outline have a transparent box, so the navy, white and
 * cream ones come with a ground on which their outline and label can be seen. The disabled sample
 * has an icon as well, because the grey must reach the icon too.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours } from '@/components/shared/tokens';

import { Button } from './Button';
import { ButtonSize, ButtonTypes } from './constants';

const { Core, Greyscale } = Colours;

/**
 * Long enough to wrap, which shows that the label shrinks and leaves the icon its place.
 */
const german = 'Reservierungsbestätigung und Fahrkarten an die E-Mail-Adresse senden';

export const specimens: Specimens = {
  primary: { Draw: () => <Button text="Continue" /> },
  secondary: { Draw: () => <Button text="Continue" variant={ButtonTypes.SECONDARY} /> },
  'tertiary blue': { Draw: () => <Button text="Continue" variant={ButtonTypes.TERTIARY_BLUE} /> },
  'tertiary navy': {
    ground: Core.CoreCream,
    Draw: () => <Button text="Continue" variant={ButtonTypes.TERTIARY_NAVY} />,
  },
  'tertiary white': {
    ground: Core.CoreBlue,
    Draw: () => <Button text="Continue" variant={ButtonTypes.TERTIARY_WHITE} />,
  },
  'tertiary cream': {
    ground: Greyscale.Charcoal,
    Draw: () => <Button text="Continue" variant={ButtonTypes.TERTIARY_CREAM} />,
  },
  disabled: { Draw: () => <Button text="Continue" leftIcon="tick" disabled /> },
  busy: { Draw: () => <Button text="Continue" isLoading /> },
  'with icons': { Draw: () => <Button text="Tickets" leftIcon="tickets" rightIcon="arrowRight" /> },
  small: { Draw: () => <Button text="Change" size={ButtonSize.SMALL} leftIconSize={16} /> },
  'icon only': { Draw: () => <Button leftIcon="edit" accessibilityLabel="Change" /> },
  'long German label': { Draw: () => <Button text={german} leftIcon="emailFilled" /> },
};
