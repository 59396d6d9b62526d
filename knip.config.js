/** Scripts that a page of the simulator or of the benchmark loads by its address. */
const pageScripts = [
  'simulator/pages/{app,inApp}.ts',
  'simulator/pages/recorder/main.ts',
  'simulator/pages/operator/{form,script}.ts',
  'simulator/pages/partner/prying.ts',
  'bench/texts/{nineMarkets,oneMarket}.ts',
];

/** What screens build on. The screens still to come take from it what nobody else needs yet. */
const foundation = [
  'src/analytics/index.ts',
  'src/assets/{dashboardHeaders/FooterBlock.tsx,tierCards/index.ts}',
  'src/components/{shared,legacy}/index.ts',
  'src/components/legacy/{theme/index,inputs/styles,LegacyButton/index}.ts',
  'src/components/shared/{CorvantaClubNumberInput,SpacerHorizontal}/index.ts',
  'src/components/shared/tokens/*.ts',
  'src/config/*.ts',
  'src/core/navigation/{names,navigator,screenProps,tabs}.ts',
  'src/core/screens/modals.ts',
  'src/core/services/*.ts',
  'src/core/store/actions/index.ts',
  'src/core/store/slices/*/slice.ts',
  'src/data/bookings/{constants,hooks,selectors,slice}.ts',
  'src/data/bookings/{legacyShapes,rules}/*.ts',
  'src/data/{clients,customer,identity}/{index,hooks,slice}.ts',
  'src/screens/loyalty/documents/*.ts',
  'src/screens/loyalty/rules/*.ts',
  'src/screens/loyalty/components/*/index.ts',
  'src/stations/index.ts',
];

module.exports = {
  entry: [
    'scripts/*.{js,ts}',
    'e2e/**/*.test.ts',
    'src/**/*.web.{ts,tsx}',
    'src/**/*.specimens.tsx',
    'src/**/props.ts',
    ...pageScripts,
    ...foundation,
  ],
  project: [
    'scripts/**/*.ts',
    'src/**/*.{ts,tsx}',
    'simulator/**/*.ts',
    'e2e/**/*.ts',
    'bench/**/*.ts',
  ],
  // The build settings ask for it only together with a service's keys.
  ignoreDependencies: ['expo-build-properties'],
  rules: { types: 'off' },
};
