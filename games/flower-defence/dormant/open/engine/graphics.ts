/** One step of a drawing, to be repeated in every frame. */
export type Action = (context: CanvasRenderingContext2D) => void;
type Style = CanvasRenderingContext2D['fillStyle'];

/**
 * A setting given as a number is a place in its list, so callers rely on the order of these four
 * lists: 1 means 'round' here. A place outside the list gives undefined, which a canvas ignores,
 * keeping the setting it had.
 */
const CAPS = ['butt', 'round', 'square'] as const;
const JOINTS = ['miter', 'round', 'bevel'] as const;
const ALIGNS = ['center', 'end', 'left', 'right', 'start'] as const;
const BASELINES = ['alphabetic', 'top', 'hanging', 'middle', 'ideographic', 'bottom'] as const;

/** Settings come by their names, or as places in a list of them. */
const named = <T extends string>(names: readonly T[], value: T | number): T =>
  Number.isNaN(Number(value)) ? (value as T) : names[Number(value)]!;

/** All drawing steps. Each keeps what it was given until it is drawn. */
export const Graphics = {
  // Fills the path as it stands, so the steps that build the path must come before it. The path
  // stays and can be stroked next. The colour stays too, and text drawn later is filled with it.
  fill:
    (style: Style): Action =>
    (context) => {
      context.fillStyle = style;
      context.fill();
    },
  stroke:
    (style: Style): Action =>
    (context) => {
      context.strokeStyle = style;
      context.stroke();
    },
  // Sets the shape of lines but not their colour, which comes with stroke. It must come before
  // stroke, which uses what is set at that moment.
  strokeStyle:
    (
      width = 1,
      caps: CanvasLineCap | number = 'butt',
      joints: CanvasLineJoin | number = 'miter',
      miterLimit = 10,
      _ignoreScale = false,
    ): Action =>
    (context) => {
      context.lineWidth = width;
      context.lineCap = named(CAPS, caps);
      context.lineJoin = named(JOINTS, joints);
      context.miterLimit = miterLimit;
    },
  clipRect:
    (x: number, y: number, width: number, height: number): Action =>
    (context) => {
      // Without a new path, shapes left from earlier steps would become part of the clip. A clip
      // can only be narrowed until the context is restored, which Sprite does after drawing its
      // children.
      context.beginPath();
      context.rect(x, y, width, height);
      context.clip();
    },
  moveTo:
    (x: number, y: number): Action =>
    (context) =>
      context.moveTo(x, y),
  lineTo:
    (x: number, y: number): Action =>
    (context) =>
      context.lineTo(x, y),
  arcTo:
    (x1: number, y1: number, x2: number, y2: number, radius: number): Action =>
    (context) =>
      context.arcTo(x1, y1, x2, y2, radius),
  arc:
    (x: number, y: number, radius: number, startAngle: number, endAngle: number, anticlockwise = false): Action =>
    (context) =>
      context.arc(x, y, radius, startAngle, endAngle, anticlockwise),
  quadraticCurveTo:
    (cpx: number, cpy: number, x: number, y: number): Action =>
    (context) =>
      context.quadraticCurveTo(cpx, cpy, x, y),
  bezierCurveTo:
    (cp1x: number, cp1y: number, cp2x: number, cp2y: number, x: number, y: number): Action =>
    (context) =>
      context.bezierCurveTo(cp1x, cp1y, cp2x, cp2y, x, y),
  rect:
    (x: number, y: number, w: number, h: number): Action =>
    (context) =>
      context.rect(x, y, w, h),
  // Here x and y are the centre, while ellipse takes the upper left corner. An arc is joined by a
  // line to the last point of an open path, so a separate circle needs beginPath first.
  circle:
    (x: number, y: number, radius: number): Action =>
    (context) =>
      context.arc(x, y, radius, 0, 2 * Math.PI),
  /** It fills its box. */
  ellipse:
    (x: number, y: number, w: number, h: number): Action =>
    (context) =>
      context.ellipse(x + w / 2, y + h / 2, w / 2, h / 2, 0, 0, 2 * Math.PI),
  closePath: (): Action => (context) => context.closePath(),
  beginPath: (): Action => (context) => context.beginPath(),
  fontStyle:
    (
      font = '14px serif',
      align: CanvasTextAlign | number = 'start',
      baseline: CanvasTextBaseline | number = 'alphabetic',
    ): Action =>
    (context) => {
      context.font = font;
      context.textAlign = named(ALIGNS, align);
      context.textBaseline = named(BASELINES, baseline);
    },
  // A maxWidth of 0 counts as no limit, while the canvas itself would draw nothing at that width.
  fillText:
    (text: string, x: number, y: number, maxWidth?: number): Action =>
    (context) =>
      maxWidth ? context.fillText(text, x, y, maxWidth) : context.fillText(text, x, y),
  strokeText:
    (text: string, x: number, y: number, maxWidth?: number): Action =>
    (context) =>
      maxWidth ? context.strokeText(text, x, y, maxWidth) : context.strokeText(text, x, y),
} as const;
