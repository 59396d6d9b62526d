// Opens the app in the browser, with the simulator behind it. Other options of `expo start` may follow.
// Everything it needs is installed, so it asks nothing of the network.
process.env.EXPO_OFFLINE ??= '1';
process.env.EXPO_NO_TELEMETRY ??= '1';
process.argv.splice(2, 0, 'start', '--web');

require('expo/bin/cli');
