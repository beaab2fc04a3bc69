import type { GameScene } from './game-scene';
import type { Place } from './road';

/** A tile's place is its middle: it stays until all of it is behind. */
const HALF_TILE = 50;

/** Takes away what the camera has passed. Each splat that goes is a player passed. */
export function recycle(scene: GameScene): void {
  const { road, camera } = scene;
  const isAhead = ({ z }: Place): boolean => z <= camera.z;
  road.blocks = road.blocks.filter(isAhead);
  road.diamonds = road.diamonds.filter(isAhead);
  road.pads = road.pads.filter(isAhead);
  road.buildings = road.buildings.filter(isAhead);
  road.planes = road.planes.filter(({ z }) => z <= camera.z + HALF_TILE);
  const splats = road.splats.length;
  road.splats = road.splats.filter(isAhead);
  for (let passed = splats - road.splats.length; passed > 0; passed--) scene.countPassed();
}
