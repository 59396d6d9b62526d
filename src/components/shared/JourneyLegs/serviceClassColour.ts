/*
 * Maps codes of service classes to three shared sets of colours. Legs uses main for icon, card
 * edge and badge text, and tint behind the badge.
 */
import { Colours } from '@/components/shared/tokens';

const { Core, Greyscale, Shades } = Colours;

const standard = {
  main: Core.SecondaryGreen,
  tint: Shades.GreenTint90,
  background: Greyscale.MistGrey,
};
const comfort = { main: Core.SecondaryPlum, tint: Shades.PlumTint90, background: Core.CoreCream };
const premium = { main: Core.CoreNavy, tint: Shades.NavyTint90, background: Greyscale.Charcoal };

type ServiceClassColour = { main: string; tint: string; background: string };

/**
 * Codes must match exactly. ORBELLE isn't listed and so gets the premium colours, as does a
 * missing code.
 */
const colours: Record<string, ServiceClassColour> = {
  STD: standard,
  CR_STANDARD: standard,
  STANDARD: standard,
  SP: comfort,
  COMFORT: comfort,
  PLUS: comfort,
  WC_COMP: comfort,
};

/** The colours of a class of service. Unknown codes get the premium colours. */
export const serviceClassColour = (code?: string | null): ServiceClassColour =>
  colours[code ?? ''] ?? premium;
