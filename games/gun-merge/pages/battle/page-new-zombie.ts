/*
 * Introduces an enemy by name, looks and strength before the fight begins. showWith fills the page
 * from the enemy table and shows it. What happens on closing depends on the stage: an offer of
 * heroes and guns may come next, and the battle then waits for that page; otherwise the battle
 * starts, or stops again for the lesson in moving.
 */
import { type AroundBattle, PageBase } from '../page-base';
import { main, moment, page, rays } from '../pieces';

/**
 * A caption with three marks, whose ids are the name and a number, such as h1 to h3. They start at
 * 86, 122 and 158 from the left.
 */
const rating = <const I extends string, const M extends string>(
  id: I,
  caption: string,
  cx: number,
  name: M,
  colour: string,
) =>
  ({
    k: 'grp',
    id,
    box: { cx, cy: 20, w: 210, h: 40 },
    kids: [
      { k: 'txt', text: caption, size: 26, face: 'plain', fill: '#e9dcff', box: { l: 0, cy: 0 } },
      ...([1, 2, 3] as const).map(
        (n) =>
          ({
            k: 'img',
            id: `${name}${n}`,
            src: 'ui/mark',
            tint: colour,
            box: { l: 50 + n * 36, cy: 0, w: 28, h: 28 },
          }) as const,
      ),
    ],
  }) as const;

/** The room below the title, and how large most are shown. */
const ROOM = 330;
/**
 * The largest scale; taller figures are made smaller to fit ROOM.
 */
const SIZE = 1.25;

const newcomer = page([
  ...rays,
  moment([
    { k: 'txt', text: '新来的', size: 96, shine: ['#ffb3dc', '#f0488c'], box: { cx: 0, cy: -352 } },
    { k: 'img', id: 'ImgIcon', src: 'page/aim', ghost: true, box: { cx: 0, cy: -100, w: 300, h: 300 } },
    { k: 'fig', id: 'ImgParent', scale: 1, box: { cx: 0, cy: -110, w: 300, h: ROOM } },
    { k: 'txt', id: 'desc1', size: 54, box: { cx: 0, cy: 108, w: 500 } },
    {
      k: 'img',
      src: 'ui/button-quiet',
      box: { cx: 0, cy: 194, w: 500, h: 110 },
      kids: [
        { k: 'txt', id: 'desc2', size: 25, face: 'plain', box: { cx: 0, cy: -22, w: 470 } },
        rating('LabelParam1', '生命', -112, 'h', '#ff5a6a'),
        rating('LabelParam2', '速度', 122, 's', '#58c8ff'),
      ],
    },
    {
      k: 'txt',
      id: 'desc3',
      size: 26,
      fill: '#ffe9b0',
      box: { cx: 20, cy: 286, w: 290, h: 70 },
      kids: [{ k: 'img', id: 'ImgIcon', src: 'battle/key-mark', box: { l: -36, cy: 0, w: 40, h: 40 } }],
    },
  ]),
  main('ImgOK', 'green', '开打！', 320),
]);

/**
 * These have to match the ids that rating builds from its name.
 */
const life = ['h1', 'h2', 'h3'] as const;
const speed = ['s1', 's2', 's3'] as const;

/** Introduces the enemy that a stage brings, while the battle stands still. */
export class PageNewZombie extends PageBase<typeof newcomer, AroundBattle> {
  constructor(game: AroundBattle) {
    super(game, newcomer);
    this.parts.ImgOK.onTap(() => this.hide());
  }

  showWith(enemyId: number): void {
    const { parts, engine, game } = this;
    // For an unknown id the texts stay empty, all marks are dim and the figure isn't changed.
    const enemy = game.tables.enemy.getConfig(enemyId);
    parts.desc1.text = enemy?.name ?? '';
    parts.desc2.text = enemy?.desc ?? '';
    // A descHp of 2 leaves h1 and h2 bright and dims h3 to 0.2.
    for (const [i, mark] of life.entries()) parts[`LabelParam1/${mark}`].alpha = i < (enemy?.descHp ?? 0) ? 1 : 0.2;
    for (const [i, mark] of speed.entries()) parts[`LabelParam2/${mark}`].alpha = i < (enemy?.descSpeed ?? 0) ? 1 : 0.2;
    if (enemy) {
      const figure = engine.animations.figure(enemy.res).play(enemy.isEquip === 1 ? 'walk_e' : 'walk', { loop: true });
      parts.ImgParent.figure = figure;
      // bounds.y is negative, as the figure rises above its origin. One 200 high could grow to
      // 1.65 and is held at 1.25; one 400 high shrinks to 0.825.
      figure.scale.set(Math.min(SIZE, ROOM / -figure.data.bounds.y));
    }
    // The hint about marked enemies is for the first two stages.
    const isFirstStages = game.playerData.stageId <= 2;
    parts.desc3.visible = isFirstStages;
    parts.desc3.text = '有红色标志的僵尸，\n全部消灭才能通关！';
    this.show();
  }

  override onEnable(): void {
    const { game, parts, engine } = this;
    game.playerData.playSound('zombieShenYin1', true);
    game.block.clearBlock();
    // This is the large aim behind the figure; the small mark beside desc3 has the same id but
    // another path.
    engine.tweens.swing(parts.ImgIcon, [{ alpha: 1 }, { alpha: 0.5 }], 500, { owner: this });
    engine.tweens.breathe(parts.ImgIcon, [1, 0.88], 500, { owner: this });
  }

  override onDisable(): void {
    const { gameManager, playerData, pages, guide } = this.game;
    const tryouts = gameManager.showFeeTry();
    // The battle isn't resumed on this path: PageFeeTry does that when it closes.
    if (playerData.stageId >= 3 && tryouts.length > 0) {
      pages.page('PageFeeTry').setUI(tryouts);
      return;
    }
    gameManager.pauseBattle(false);
    // The rest is for a beginner in step 1, and needs the battle page, whose joystick is pointed
    // at.
    if (playerData.newbieGuideStep !== 1 || !pages.isPageVisible('PageGaming')) return;
    // Stands still again right after the start, so the player can be shown how to move before
    // enemies come.
    gameManager.stopUpdate = true;
    playerData.newbieGuideStep = 2;
    guide.showLater('move', pages.page('PageGaming').parts.ImgJoystickBg);
  }
}
