// Opens the app in the browser, together with the simulator. Accepts further options of `expo
// start`. Works without a network, since everything is installed.
const { Server } = require('node:http');
const { createServer } = require('node:net');
const path = require('node:path');

const FIRST_PORT = 8081;

const settings = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Keeps the tools from downloading a debugger, and from asking questions.
  EXPO_UNSTABLE_HEADLESS: '1',
  EXPO_NO_WEB_SETUP: '0',
};

/** On Linux without a browser, the failure to open one would stop the server. */
if (process.platform === 'linux' && !process.env.WSL_DISTRO_NAME) {
  settings.BROWSER = path.join(__dirname, 'open-browser');
}

/**
 * The app's page takes `?platform=android` to simulate that phone. Expo's tools would treat it as a
 * real phone and return its manifest, so the query is hidden from them for pages.
 */
Server.prototype.emit = new Proxy(Reflect.get(Server.prototype, 'emit'), {
  apply(emit, server, [event, request, ...others]) {
    const isPage = event === 'request' && request.headers.accept?.includes('text/html');
    if (isPage) request.url = request.url.replace(/^\/\?.*/, '/');
    return Reflect.apply(emit, server, [event, request, ...others]);
  },
});

function isFree(port) {
  return new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });
}

async function findPort(port = FIRST_PORT) {
  return (await isFree(port)) ? port : findPort(port + 1);
}

async function start() {
  const options = process.argv.slice(2);
  if (!options.includes('--port')) options.push('--port', String(await findPort()));
  for (const [name, value] of Object.entries(settings)) process.env[name] ??= value;
  process.argv.splice(2, Infinity, 'start', '--web', ...options);
  require('expo/bin/cli');
}

void start();
