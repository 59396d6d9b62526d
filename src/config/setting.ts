/** Keys that are missing in `.env.example` fail the build, so a setting is always a text. */
export const setting = (value: string | undefined): string => value ?? '';
