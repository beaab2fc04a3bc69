import type { FlowerDefence } from '../../flower-defence';
import { Fairies } from './fairies';
import { LevelPackets } from './level-packets';
import { Lottery } from './lottery';
import { NewDay } from './new-day';
import { PlantPackets } from './plant-packets';
import { Rain } from './rain';
import { ShopLedger } from './shop-ledger';
import { SignIn } from './sign-in';
import { Wheel } from './wheel';
import { Winners } from './winners';

/** The small festivals around the garden. */
export class Welfare {
  readonly levelPackets: LevelPackets;
  readonly plantPackets: PlantPackets;
  readonly signIn: SignIn;
  readonly wheel: Wheel;
  readonly lottery: Lottery;
  readonly fairies: Fairies;
  readonly rain: Rain;
  readonly ledger: ShopLedger;
  readonly winners: Winners;
  readonly newDay: NewDay;

  constructor(random: FlowerDefence['engine']['random'], parts: FlowerDefence) {
    this.levelPackets = new LevelPackets(parts);
    this.plantPackets = new PlantPackets(parts);
    this.signIn = new SignIn(parts);
    this.wheel = new Wheel(random, parts);
    this.lottery = new Lottery(random, parts);
    this.fairies = new Fairies(random, parts);
    this.rain = new Rain(random, parts);
    this.ledger = new ShopLedger(random, parts);
    this.winners = new Winners(random, parts);
    this.newDay = new NewDay(parts);
  }

  /** The save is there. */
  init(): void {
    this.wheel.init();
    this.fairies.init();
    this.ledger.init();
    this.newDay.init();
  }
}
