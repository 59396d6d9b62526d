// Runs all static checks in parallel. Prints the full output only of those that fail.
const { spawn } = require('node:child_process');
const path = require('node:path');

const root = path.resolve(__dirname, '..');

const checks = {
  'types (phones)': 'tsc -p tsconfig.json',
  'types (browser)': 'tsc -p tsconfig.web.json',
  lint: 'oxlint --type-aware --deny-warnings',
  format: 'oxfmt --check',
  imports: 'depcruise --config .dependency-cruiser.js src simulator e2e phones bench',
  'unused code': 'knip',
  'texts of all markets': 'tsx scripts/checkTexts.js',
  'types of GraphQL documents': 'graphql-codegen --config codegen.ts --check',
};

function run([name, command]) {
  const [tool, ...options] = command.split(' ');
  const startedAt = Date.now();
  return new Promise(resolve => {
    // Relative to the project, whose own path may have spaces, which Windows' shell would split.
    const child = spawn(path.join('node_modules/.bin', tool), options, {
      cwd: root,
      stdio: ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
    });
    let output = '';
    child.stdout.on('data', text => (output += text));
    child.stderr.on('data', text => (output += text));
    child.on('close', code => {
      const seconds = ((Date.now() - startedAt) / 1000).toFixed(1);
      console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
      if (code !== 0) console.log(output);
      resolve(code === 0);
    });
  });
}

async function runAll() {
  const results = await Promise.all(Object.entries(checks).map(run));
  process.exitCode = results.every(Boolean) ? 0 : 1;
}

void runAll();
