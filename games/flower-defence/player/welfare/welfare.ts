/*
 * Builds the garden's small extras from one shared Household and holds them in read-only fields.
 * Building and starting are separate steps: the constructor wires the objects together, and init
 * later starts some of them, such as the wheel, which begins to listen for newly unlocked plants
 * there.
 */
import type { Household } from '../household';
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

  constructor(parts: Household) {
    this.levelPackets = new LevelPackets(parts);
    this.plantPackets = new PlantPackets(parts);
    this.wheel = new Wheel(parts);
    this.lottery = new Lottery(parts);
    this.fairies = new Fairies(parts);
    // SignIn is handed the fairies, so they must be built before it; NewDay needs the wheel in the
    // same way.
    this.signIn = new SignIn(parts, this.fairies);
    this.rain = new Rain(parts);
    this.ledger = new ShopLedger(parts);
    this.winners = new Winners(parts);
    this.newDay = new NewDay(parts, this.wheel);
  }

  /** The save is there. */
  init(): void {
    this.wheel.init();
    this.fairies.init();
    this.ledger.init();
    this.newDay.init();
  }
}
