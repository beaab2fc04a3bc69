import { Container, type PointData, Sprite } from 'pixi.js';
import { Area } from '#engine/controls/area';
import type { Clockwork } from '#engine/time/clockwork';

export interface Gain {
  /** The name of its picture. */
  readonly icon: string;
  /** A part, or a place in the layer. */
  readonly from: Container | PointData;
  /** How many icons fly. */
  readonly count: number;
  readonly scale?: number;
  /** They shrink to this share of it as they go in. */
  readonly shrink?: number;
  /** What they burst around first, counted from there. */
  readonly offset?: PointData;
  /** As each of them arrives. */
  readonly each?: () => void;
  /** Once all have. */
  readonly done?: () => void;
}

const BURST_MS = 300;
const SPREAD = 60;
const FLIGHT_MS = 500;
/** Each of them leaves so much later than the one before. */
const APART_MS = 50;
/** Turned by this from one to the next, any number of things spreads evenly over a disc. */
const GOLDEN = 2.4;

/** Icons burst out of a place and fly to their counter one after the other. The counter beats as each goes in. */
export function flyTo(
  { files, motion, tweens }: Clockwork,
  layer: Container,
  counter: Area,
  { icon, from, count, scale = 1, shrink = 0.7, offset = { x: 0, y: 0 }, each, done }: Gain,
): void {
  const start = from instanceof Container ? middleOf(from, layer) : from;
  const end = middleOf(counter, layer);
  let flying = count;
  const arrive = (): void => {
    motion.play('count', { number: counter });
    each?.();
    flying -= 1;
    if (flying === 0) done?.();
  };
  for (let i = 0; i < count; i++) {
    const sprite = new Sprite({
      texture: files.picture(icon),
      anchor: 0.5,
      scale,
      eventMode: 'none',
      ...pointOf(start),
    });
    layer.addChild(sprite);
    const far = SPREAD * Math.sqrt((i + 0.5) / count);
    const turn = GOLDEN * i;
    const aside = { x: start.x + offset.x + far * Math.cos(turn), y: start.y + offset.y + far * Math.sin(turn) };
    tweens.to(sprite, aside, BURST_MS, { ease: 'cubicOut' });
    const flight = { delay: BURST_MS + APART_MS * i, ease: 'backIn' } as const;
    tweens.to(sprite.scale, { x: scale * shrink, y: scale * shrink }, FLIGHT_MS, { ...flight, owner: sprite });
    tweens.to(sprite, end, FLIGHT_MS, {
      ...flight,
      done: () => {
        sprite.destroy();
        arrive();
      },
    });
  }
  if (count <= 0) done?.();
}

const pointOf = ({ x, y }: PointData): { x: number; y: number } => ({ x, y });

function middleOf(node: Container, layer: Container): { x: number; y: number } {
  const middle = node instanceof Area ? { x: node.wide / 2, y: node.high / 2 } : { x: 0, y: 0 };
  return pointOf(layer.toLocal(middle, node));
}
