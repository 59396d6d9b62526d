/** A key that `.env.example` doesn't know fails the build, so every setting that runs is a text. */
export const setting = (value: string | undefined): string => value ?? '';
