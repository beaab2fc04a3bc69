// `node tools/run.js <command>` runs tools/<command>.ts, on a fresh clone too: it installs what is missing first.
// Plain JavaScript without packages, since nothing else is there yet.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

/** The packages that a lock file names. npm leaves one of what it installed, once it has finished. */
function packages(lockFile) {
  try {
    return JSON.parse(readFileSync(lockFile, 'utf8')).packages;
  } catch {
    return {};
  }
}

function isInstalled() {
  const installed = packages('node_modules/.package-lock.json');
  // Optional ones are mostly builds for other machines.
  return Object.entries(packages('package-lock.json')).every(
    ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
  );
}

if (!isInstalled()) {
  console.log('Installing packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    stdio: 'inherit',
    // On Windows npm is a script, which only a shell can start.
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    console.error('The packages could not be installed; npm says why above.');
    process.exit(1);
  }
}

const { register } = await import('tsx/esm/api');
register();
const [command] = process.argv.splice(2, 1);
await import(`./${command}.ts`);
