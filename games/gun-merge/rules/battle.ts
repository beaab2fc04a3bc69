import type { PageCalls } from '../shell/page-calls';
import type { Battlefield } from './battlefield';
import type { Enemies } from './enemies/enemies';
import type { Hero } from './hero/hero';
import type { HeroBullets } from './hero/hero-bullets';

/** What the hero's side, the waves and the rules of winning know of the battle. */
export interface Battle extends Battlefield {
  readonly screens: PageCalls;
  readonly hero: Hero;
  readonly bullets: HeroBullets;
  readonly enemies: Enemies;
}
