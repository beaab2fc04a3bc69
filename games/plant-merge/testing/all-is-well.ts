import type { Headless } from '#engine/headless';
import type { Watch } from '#kit/testing/watch';
import type { PlantMerge } from '../plant-merge';
import { isFree } from '../player/plant-slot-vo';
import { LuckyHechengDialog } from '../rules/dialogs/lucky-hecheng-dialog';
import { distance, GameConfig, groundRect, slotPlace } from '../shell/places';

/** More of them would have no end, or be left over. */
const MOST = { monsters: 100, bullets: 400 } as const;

/** What leads out of lessons and dialogs. */
const exits = ['closeBtn', 'getBtn', 'mainBtn'];
const MOST_TAPS = 60;

/** Once a second: whether everything is where it may be, and the battle goes on. */
export function lookAt({ stage }: Headless, { gameControl, gameData, grid, layers }: PlantMerge, watch: Watch): void {
  const { bulletList, isPaused, monsterList, plantList, running } = gameControl;
  const { diamond, gold } = gameData;
  const counts = [diamond, gold].every((money) => money.isFinite() && money.gte(0));
  watch.never('There are no such amounts', !counts, 0, () => [diamond, gold]);

  const standing = plantList.filter((plant) => plant !== grid.carried?.plant);
  const seen = standing.map(({ data, index }) => `${index}: ${data.id}`).sort();
  const stored = gameData.slots.filter(({ id }) => id > 0).map(({ id, slot }) => `${slot}: ${id}`);
  watch.never('Other plants stand there than the record has', `${seen}` !== `${stored.sort()}`, 0, () => [
    seen,
    stored,
  ]);
  const astray = standing.filter((plant) => distance(plant, slotPlace(plant.index)) > 1);
  watch.never('A plant stands beside its bed', !grid.isMoving && astray.length > 0);
  const bodies = stage.root.getChildrenByLabel('plant', true).map((plant) => plant.getChildByLabel('icon', true));
  watch.never(
    "A plant can't be seen",
    bodies.some((body) => body && body.scale.y < 0.5),
    3,
  );
  const chooses = layers.dialogs.some((dialog) => dialog instanceof LuckyHechengDialog);
  watch.never('No plant can be carried', grid.isMoving && !grid.inHand && !chooses, 5);

  const end = groundRect.y + 2 * groundRect.height;
  const isThere = (x: number, y: number): boolean => x >= 0 && x <= GameConfig.width && y >= 0 && y < end;
  const lost = monsterList.filter(({ hp, x, y }) => !(hp >= 0 && isThere(x, y)));
  watch.never('A monster has left the field', lost.length > 0, 0, () => lost.map(({ hp, x, y }) => [hp, x, y]));
  watch.never('There are too many monsters', monsterList.length > MOST.monsters);
  watch.never('There are too many bullets', bulletList.length > MOST.bullets);

  const isCovered = layers.dialogs.some(({ pauses }) => pauses);
  watch.never('The battle goes on behind a dialog', running && isCovered);
  watch.never('The battle stands still', isPaused && !isCovered, 12);
  watch.never('No monster comes', running && monsterList.length === 0, 30);
}

/** Whoever closes what is open can buy and carry plants, and brings the wave to its end. */
export function goesOn({ drive, touches }: Headless, game: PlantMerge): void {
  const { gameControl, gameData, guide, layers, levels } = game;
  const close = (): void => {
    for (let taps = 0; guide.isOn || layers.dialogs.length > 0; taps++) {
      if (taps > MOST_TAPS) throw new Error(`Nothing leads out of ${layers.dialogs.at(-1)?.path ?? 'the lesson'}`);
      drive.tap(exits[taps % exits.length]!);
      drive.step(30);
    }
  };
  const open = (button: string): void => {
    close();
    drive.tap(button);
    drive.step(2);
    if (layers.dialogs.length === 0) throw new Error(`${button} opens nothing`);
  };
  open('shopBtn');
  open('inviteNewBtn');
  close();
  const [plant] = gameControl.plantList;
  const bed = gameData.slots.find(isFree);
  if (plant && bed) {
    touches.report({ kind: 'down', id: 1, ...slotPlace(plant.index) });
    touches.report({ kind: 'up', id: 1, ...slotPlace(bed.slot) });
    drive.step(10);
    if (plant.index !== bed.slot) throw new Error(`The plant from bed ${plant.index} can't be carried to ${bed.slot}`);
  }
  const wave = (): string => `${levels.guanka}/${levels.currTurn}`;
  const before = wave();
  for (let seconds = 0; wave() === before; seconds++) {
    if (seconds > 90) throw new Error(`Wave ${before} has no end`);
    for (const monster of gameControl.monsterList) monster.changeBlood(1e3 * monster.maxHp);
    drive.step(60);
    close();
  }
}
