import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { type BrowserServer, chromium, type LaunchOptions } from 'playwright-core';

const run = promisify(execFile);

/** Games are drawn in software where there is no graphics card. */
const args = [
  '--enable-unsafe-swiftshader',
  '--disable-background-networking',
  '--autoplay-policy=no-user-gesture-required',
];

async function onPath(name: string): Promise<string | undefined> {
  const { stdout } = await run(process.platform === 'win32' ? 'where' : 'which', [name]).catch(() => ({ stdout: '' }));
  return stdout.split('\n')[0]?.trim() || undefined;
}

/** Starts the machine's Chromium, Chrome or Edge; null when it has none. */
export async function launchBrowser(): Promise<BrowserServer | null> {
  const executablePath = process.env.CHROMIUM ?? (await onPath('chromium')) ?? (await onPath('chromium-browser'));
  const choices: LaunchOptions[] = [{ channel: 'chrome' }, { channel: 'msedge' }, {}];
  if (executablePath) choices.unshift({ executablePath });
  for (const choice of choices) {
    const browser = await chromium.launchServer({ ...choice, args }).catch(() => null);
    if (browser) return browser;
  }
  return null;
}

export async function hasBrowser(): Promise<boolean> {
  const browser = await launchBrowser();
  await browser?.close();
  return browser !== null;
}

/** Debian, Ubuntu and their kin bring Chromium as a package, when we may install it. */
export async function installBrowser(): Promise<void> {
  const root = process.getuid?.() === 0 ? [] : ['sudo', '-n'];
  for (const command of [
    ['apt-get', 'update'],
    ['apt-get', 'install', '-y', '--no-install-recommends', 'chromium'],
  ]) {
    const [program, ...rest] = [...root, ...command];
    await run(program!, rest, { env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });
  }
}
