/*
 * Checks the tree against a plain search through a moving crowd, and checks when dead zombies
 * leave it.
 */
import { expect, it } from 'vitest';
import { seeded } from '#engine/seams/random';
import { QuadTree } from './quad-tree';

const field = { x: 0, y: 0, width: 750, height: 1334 };
const at = (x: number, y: number) => ({ x, y, width: 90, height: 90, isDead: false });

it('finds everybody near a place, and not the whole crowd', () => {
  const tree = new QuadTree<ReturnType<typeof at>>(field);
  const random = seeded(1);
  const crowd = Array.from({ length: 80 }, () => at(60 + random() * 630, 150 + random() * 1100));
  for (const zombie of crowd) tree.insert(zombie);
  let looked = 0;
  for (let round = 0; round < 200; round++) {
    // The crowd moves first and is filed anew afterwards, since the tree doesn't notice a change
    // of position by itself.
    for (const zombie of crowd) zombie.y += 0.5;
    tree.refresh();
    const [x, y] = [random() * 750, random() * 1300];
    const found = tree.retrieve(x, y);
    looked += found.length;
    // Zombies whose body covers the point: 45 is half their width, and they reach 90 up from their
    // feet. The tree may return more, but must not miss these.
    const here = crowd.filter((zombie) => Math.abs(zombie.x - x) < 45 && zombie.y >= y && zombie.y - 90 <= y);
    expect(found).toEqual(expect.arrayContaining(here));
    expect(new Set(found).size).toBe(found.length);
  }
  expect(looked / 200).toBeLessThan(50);
});

it('forgets the dead at the next look', () => {
  const tree = new QuadTree<ReturnType<typeof at>>(field);
  const [one, other] = [at(100, 400), at(600, 900)];
  tree.insert(one);
  tree.insert(other);
  one.isDead = true;
  expect(tree.retrieve(100, 400)).toContain(one);
  tree.refresh();
  // Two zombies don't split the root, so even the distant one is returned.
  expect(tree.retrieve(100, 400)).toEqual([other]);
});
