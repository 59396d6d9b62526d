// Opens the app in the browser, with the simulator behind it. Other options of `expo start` may follow.
// Everything it needs is installed, so it asks nothing of the network.
const { Server } = require('node:http');

process.env.EXPO_OFFLINE ??= '1';
process.env.EXPO_NO_TELEMETRY ??= '1';
process.argv.splice(2, 0, 'start', '--web');

/**
 * The app's page takes `?platform=android` for the phone that it plays. The Expo tools would take it
 * for a real phone and answer with its manifest, so they don't see the query of a browser's page.
 */
const { emit } = Server.prototype;
Server.prototype.emit = function emitWithoutQuery(event, request, ...others) {
  const isPage = event === 'request' && request.headers.accept?.includes('text/html');
  if (isPage) request.url = request.url.replace(/^\/\?.*/, '/');
  return emit.call(this, event, request, ...others);
};

require('expo/bin/cli');
