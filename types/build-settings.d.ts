/** The build settings of `.env.example`, written in by the bundler. Only `src/config` reads them. */
declare const BUILD_SETTINGS: Readonly<Record<string, string>>;
