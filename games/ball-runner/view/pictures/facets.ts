import { LinearFilter, type Texture } from 'three';
import { paint } from './paint';

const BAND = 8;

function bands(...colours: string[]): Texture {
  const picture = paint(colours.length * BAND, BAND, (brush) => {
    for (const [i, colour] of colours.entries()) {
      brush.fillStyle = colour;
      brush.fillRect(i * BAND, 0, BAND, BAND);
    }
  });
  // Small copies would mix the bands.
  picture.generateMipmaps = false;
  picture.minFilter = LinearFilter;
  return picture;
}

/** The shades of a cut stone from dark to light, and the gleam on its brightest facets. */
export const facets = (): { texture: Texture; glow: Texture } => ({
  texture: bands('#8a8a8a', '#a0a0a0', '#b4b4b4', '#c8c8c8', '#dcdcdc', '#f0f0f0', '#ffffff', '#ffffff'),
  glow: bands('#000000', '#000000', '#000000', '#0a1a0a', '#101c10', '#284028', '#50a050', '#70c070'),
});
