import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { type Color, define, hash, type Svg } from '../draw';

interface IconSet {
  readonly icons: Readonly<Record<string, { readonly body: string }>>;
  readonly aliases?: Readonly<Record<string, { readonly parent: string }>>;
}
const file = createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/icons.json');
const set = JSON.parse(readFileSync(file, 'utf8')) as IconSet;

/** The bare drawing in a box of 32 x 32, with ids of its own. */
function raw(name: string): Svg {
  const icon = set.icons[set.aliases?.[name]?.parent ?? name];
  if (!icon) throw new Error(`No icon is called ${name}`);
  const own = `e${hash(name)}`;
  return icon.body
    .replace(/id="([^"]+)"/g, `id="${own}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${own}$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${own}$1"`);
}

interface IconLook {
  /** Width of the outline, in units. */
  line?: number;
  ink?: Color;
  /** 0 takes the colours away. */
  saturation?: number;
}

/**
 * A ready-made icon (fluent-emoji) brought into our hand: our outline, our light, stronger colours.
 * Good for things; use our own drawings for people, animals and money.
 */
export function icon(name: string, size = 64, { line = 2.8, ink = '#3a1a33', saturation = 1.18 }: IconLook = {}): Svg {
  const unit = 32 / size;
  // The outline is the blurred shape with its alpha pushed to a hard edge, which rounds all corners.
  const [filter, definition] = define(
    (
      id,
    ) => `<filter id="${id}" filterUnits="userSpaceOnUse" x="-6" y="-6" width="44" height="44" color-interpolation-filters="sRGB">
<feComponentTransfer in="SourceAlpha" result="a"><feFuncA type="linear" slope="3" intercept="-.6"/></feComponentTransfer>
<feGaussianBlur in="a" stdDeviation="${line * unit}"/><feComponentTransfer result="fat"><feFuncA type="linear" slope="16" intercept="-2.06"/></feComponentTransfer>
<feFlood flood-color="${ink}"/><feComposite in2="fat" operator="in" result="line"/>
<feColorMatrix in="SourceGraphic" type="saturate" values="${saturation}" result="c"/>
<feOffset in="a" dx="-1.1" dy="-1.5"/><feGaussianBlur stdDeviation=".9" result="sh"/><feFlood flood-color="#3a1060" flood-opacity=".42"/><feComposite in2="a" operator="in"/><feComposite in2="sh" operator="out" result="dark"/>
<feOffset in="a" dx=".55" dy=".8"/><feGaussianBlur stdDeviation=".35" result="hl"/><feFlood flood-color="#fff6d0" flood-opacity=".6"/><feComposite in2="a" operator="in"/><feComposite in2="hl" operator="out" result="lit"/>
<feMerge><feMergeNode in="line"/><feMergeNode in="c"/><feMergeNode in="dark"/><feMergeNode in="lit"/></feMerge></filter>`,
  );
  return `<defs>${definition}</defs><g transform="translate(${-size / 2} ${-size / 2})scale(${1 / unit})"><g filter="${filter}">${raw(name)}</g></g>`;
}
