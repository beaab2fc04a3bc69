/*
 * Builds the site, with `--drive` into a folder of its own.
 */
import { buildSite } from './site/build-site';

const drive = process.argv.includes('--drive');
const folder = drive ? 'dist-drive' : 'dist';
await buildSite({ folder, drive });
console.log(`The site is in ${folder}/`);
