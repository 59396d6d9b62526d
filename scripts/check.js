// All static checks side by side; prints only what failed.
const { spawn } = require('node:child_process');

const checks = {
  'types (phones)': 'tsc -p tsconfig.json',
  'types (browser)': 'tsc -p tsconfig.web.json',
  lint: 'oxlint --type-aware --deny-warnings',
  format: 'oxfmt --check',
  imports: 'depcruise --config .dependency-cruiser.js src simulator e2e bench',
  'unused code': 'knip',
};

function run([name, command]) {
  const startedAt = Date.now();
  return new Promise(resolve => {
    const child = spawn('npx', ['--no-install', ...command.split(' ')], { stdio: 'pipe' });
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

Promise.all(Object.entries(checks).map(run)).then(results => {
  process.exitCode = results.every(Boolean) ? 0 : 1;
});
