import { setting } from './setting';

/** Any text hides all warnings in the app of a development build, "false" too. */
export const DISABLE_YELLOW_BOX_WARNINGS = setting(BUILD_SETTINGS.DISABLE_YELLOW_BOX_WARNINGS);

/** The design gallery and the pages that show each component in all its states. */
export const ENABLE_REBRAND_SCREEN = BUILD_SETTINGS.ENABLE_REBRAND_SCREEN === 'true';
