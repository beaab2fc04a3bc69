import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';
import { GuideType } from '../../../shell/events';
import { fui_winCard } from '../../components/cards';
import type { fui_BottomListCard, fui_Garden } from '../../components/garden-scene';
import type { Rooms } from '../../rooms';
import { GameDef } from '../../shell/game-def';
import { showCard } from '../cards/win-card';

const { Garden_Guide_1, Garden_Guide_2, Garden_Guide_3, Garden_Guide_4 } = GameDef;

/** Plants of the first visit's gift. */
const GIFT = [2, 1, 5] as const;
const FLIGHT_MS = 1000;
const SMALL = 0.3;

/** The first visit: a gift of three cards, and how to plant them. Players who leave meanwhile go on where they were. */
export class GardenLessons {
  constructor(
    private readonly engine: Engine,
    private readonly rooms: Rooms,
    private readonly parts: fui_Garden,
    private readonly shelf: { openCards(): void; close(): void },
  ) {
    parts.guide_get.btn_get.onTap(() => this.takeGift());
  }

  /** At each visit. False once there is nothing more to learn. */
  begin(): boolean {
    const { step } = this;
    if (step >= Garden_Guide_4) return false;
    this.end();
    if (step < Garden_Guide_1) this.step = Garden_Guide_1;
    if (step === Garden_Guide_2) this.showCards();
    else if (step === Garden_Guide_3) this.showPut();
    else this.offerGift();
    return true;
  }

  /** Ends the highlight. */
  end(): void {
    this.rooms.game.events.event('GUIDE_EXTRATYPE_OVER');
  }

  private offerGift(): void {
    const { guide_get } = this.parts;
    for (const [index, face] of this.faces.entries())
      showCard(this.engine, this.rooms, face, GIFT[index]!, { isDark: true });
    guide_get.visible = true;
  }

  /** The cards and the next step are one write. */
  private takeGift(): void {
    if (this.step !== Garden_Guide_1) return;
    this.step = Garden_Guide_2;
    for (const level of GIFT) this.rooms.cards.addCard(level);
    this.parts.guide_get.visible = false;
    this.fly();
  }

  private fly(): void {
    const { engine, parts } = this;
    const { btn_plant } = parts;
    // Nothing can be touched until they have arrived.
    parts.eventMode = 'none';
    let flying = GIFT.length;
    const end = btn_plant.middleIn(parts);
    for (const [index, face] of this.faces.entries()) {
      const copy = parts.addChild(new fui_winCard(engine));
      copy.fit(face.wide, face.high);
      copy.position.copyFrom(face.middleIn(parts));
      copy.rotation = face.rotation;
      showCard(engine, this.rooms, copy, GIFT[index]!);
      const arrive = (): void => {
        copy.destroy({ children: true });
        flying -= 1;
        if (flying > 0) return;
        parts.eventMode = 'passive';
        engine.motion.play('count', { number: btn_plant });
        if (this.rooms.isGardenShown) this.showCards();
      };
      engine.tweens.to(copy, { x: end.x, y: end.y }, FLIGHT_MS, { ease: 'cubicIn', done: arrive });
      engine.tweens.to(copy.scale, { x: SMALL, y: SMALL }, FLIGHT_MS, { owner: copy, ease: 'cubicIn' });
    }
  }

  private showCards(): void {
    const callBack = (): void => {
      this.step = Garden_Guide_3;
      this.showPut();
    };
    this.point(this.parts.btn_plant, '点击植物按钮', callBack);
  }

  /** Without a card there is none to put down: the lesson is over. */
  private showPut(): void {
    this.shelf.openCards();
    const callBack = (): void => this.finish();
    // The list needs a moment for its rows.
    this.engine.timers.afterSteps(this, 2, () => {
      const row = this.parts.bottomUI.selectPanel.list_card.rowAt(0)?.root as fui_BottomListCard | undefined;
      if (row) this.point(row.btn_put, '点击摆放按钮', callBack);
      else callBack();
    });
  }

  /** A hand shows what to do, until the next touch. */
  private finish(): void {
    const { guide_finger } = this.parts.gardenland;
    this.step = Garden_Guide_4;
    this.end();
    this.shelf.close();
    guide_finger.visible = true;
    const stop = onTouch(this.engine.stage.root, {
      press: () => {
        stop();
        guide_finger.visible = false;
      },
    });
  }

  private point(param: Area, text: string, callBack: () => void): void {
    this.rooms.game.events.event('GUIDE_STEP_START', { id: 101, type: GuideType.CLICK, param, text, callBack });
  }

  private get faces(): readonly fui_winCard[] {
    const { card1, card2, card3 } = this.parts.guide_get;
    return [card1, card2, card3];
  }

  private get step(): number {
    return this.rooms.game.gameMgr.data.playerData.guide ?? 0;
  }

  private set step(step: number) {
    const { gameMgr, guide } = this.rooms.game;
    gameMgr.data.playerData.guide = guide.curGuide = step;
    gameMgr.SaveData();
  }
}
