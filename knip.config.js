/** Scripts that a page of the simulator or of the benchmark loads by its address. */
const pageScripts = [
  'simulator/pages/{app,inApp}.ts',
  'simulator/pages/recorder/main.ts',
  'simulator/pages/operator/{form,script}.ts',
  'simulator/pages/partner/prying.ts',
  'bench/texts/{nineMarkets,oneMarket}.ts',
];

/** Complete sets of which the app reads only a part today. */
const completeSets = [
  // The older kit with its theme.
  'src/components/legacy/{index,theme/index,inputs/styles,LegacyButton/index}.ts',
  // The design system with its tokens.
  'src/components/shared/{index,SpacerHorizontal/index,TextWithIcon/index,tokens/spacing}.ts',
  // Names of all screens, also of retired ones, and the ways to open them.
  'src/core/{navigation/names,screens/modals}.ts',
  // Services: A/B testing, crash reports, links, error codes.
  'src/core/services/{abTesting,crashReporting,deepLinks,errorCodes,links,logError}.ts',
  // The retired store, whose actions stored files and analytics still know.
  'src/core/store/actions/index.ts',
  // Bookings: constants, queries, selectors, and the shapes of the older services.
  'src/data/bookings/{constants,hooks,selectors,legacyShapes/{index,styles}}.ts',
  // The customer's and the clients' queries.
  'src/data/{clients/index,customer/hooks,customer/slice}.ts',
  // How trains run, which no service tells yet.
  'src/screens/dashboard/liveStatus/{legs,liveStatus,MoreInformationLightbox,stationLabels}.{ts,tsx}',
  // Markets and stations.
  'src/{localisation,stations}/index.ts',
];

module.exports = {
  entry: [
    'scripts/*.{js,ts}',
    '{e2e,phones}/**/*.test.ts',
    'src/**/*.web.{ts,tsx}',
    'src/**/*.specimens.tsx',
    'src/**/props.ts',
    ...pageScripts,
    ...completeSets,
  ],
  project: [
    'scripts/**/*.ts',
    'src/**/*.{ts,tsx}',
    'simulator/**/*.ts',
    'e2e/**/*.ts',
    'phones/**/*.ts',
    'bench/**/*.ts',
  ],
  // The build settings ask for it only together with a service's keys.
  ignoreDependencies: ['expo-build-properties'],
  rules: { types: 'off' },
};
