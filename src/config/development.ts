import { setting } from './setting';

/** Hides all warnings in a development build if set to any text, even "false". */
export const DISABLE_YELLOW_BOX_WARNINGS = setting(BUILD_SETTINGS.DISABLE_YELLOW_BOX_WARNINGS);

/** Enables the design gallery and the pages that show each component in all states. */
export const ENABLE_REBRAND_SCREEN = BUILD_SETTINGS.ENABLE_REBRAND_SCREEN === 'true';
