/*
 * Offers the decorations of the screens to scripts, which pass plain positional arguments, and
 * turns each call into the one that the real widgets take. The returned object closes over the
 * engine, the reward flight and the screens of one game, so a script never passes them.
 */
import type { Container, PointData } from 'pixi.js';
import { Button } from '#engine/controls/button';
import type { BallRunner } from '../ball-runner';
import { FlyUnit, EnumFlyer as flyers } from '../pages/widgets/fly-unit';
import { NumberLabel } from '../pages/widgets/number-label';
import { WinRibbon } from '../pages/widgets/win-ribbon';

/** What can fly, by number. */
enum EnumFlyer {
  Diamond = 0,
  Prop = 1,
}

/**
 * Whatever is not `Prop` flies as a diamond, so an unknown number still gets a picture.
 */
const pictureOf = (kind: EnumFlyer): flyers => (kind === EnumFlyer.Prop ? flyers.Prop : flyers.Diamond);

/** What screens are decorated with. Scripts start it with plain lists of arguments. */
export function widgetsOf({ engine, rewardFly, screens }: BallRunner) {
  return {
    Button,
    NumberLabel,
    EnumFlyer,
    FlyUnit: class {
      private kind = EnumFlyer.Diamond;

      setData(kind: EnumFlyer): void {
        this.kind = kind;
      }

      /** An offset that equals the start means that the icon does not dart first. */
      fly(start: PointData, end: PointData, offset: PointData, timeScale: number, done: () => void = () => {}): void {
        const darts = offset.x !== start.x || offset.y !== start.y;
        // Without a dart the key `offset` is left out, since spreading `false` adds nothing. From
        // (10, 20), an offset of (10, 50) darts because y differs, while (10, 20) does not.
        const flight = { start, end, timeScale, done, ...(darts && { offset }) };
        new FlyUnit(engine, pictureOf(this.kind), screens.layers.top).fly(flight);
      }
    },
    RewardFly: {
      fly(
        start: PointData,
        end: PointData,
        count: number,
        kind: EnumFlyer,
        timeScale = 1,
        each?: () => void,
        done?: () => void,
      ): void {
        rewardFly.fly({ start, end, count, flyer: pictureOf(kind), timeScale, each, done });
      },
    },
    WinRibbon: {
      playRibbon: (count: number, parent: Container): void => WinRibbon.playRibbon(engine, count, parent),
    },
  } as const;
}
