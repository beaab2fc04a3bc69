import type { CardBuffType } from '../../player/buffs';
import type { PlayerDataVO } from '../../player/player-data';
import type { Battle } from '../../rules/battle';
import { RandomBetweenInt } from '../../shell/math-utils';
import { PlantsCardConfig } from '../../tables/records';
import type { PlantsCardRow } from '../../tables/rows';
import { addUp, type BuffEntry, shareOf } from '../garden/buff-entry';
import { GameDef } from '../shell/game-def';

export type PlantCard = PlayerDataVO['plantCards'][number];

interface Around {
  readonly cardBooks: { init(): void; check(): void };
  readonly game: Battle;
  readonly garden: { addItem(level: number): void; getEmptyBlock(): object | undefined };
}

/** The number in a frame's name: rare cards have the higher one. */
const rank = ({ CaseIcon }: PlantsCardRow): number => Number(CaseIcon.replace(/\D/g, ''));

/**
 * One card for each plant. Further copies and gems raise it from one star to five, and while its plant stands in the
 * garden it improves the battle. Before `init` no card is known, and none is kept.
 */
export function plantCards(rooms: Around) {
  const { buffs, config, engine, events, gameMgr, player } = rooms.game;
  const own = (): PlantCard[] => rooms.game.own.plantCards;
  const sheet = (): readonly PlantsCardRow[] => config.GetDataList(PlantsCardConfig);
  let rows: readonly PlantsCardRow[] = [];
  let attrs: readonly BuffEntry[] = [];

  const getCardConfig = (level: number): PlantsCardRow | undefined => rows.find(({ Level }) => Level === level);
  const getCard = (level: number): PlantCard | undefined => own().find(({ id }) => id === level);
  const canLevelUp = ({ count, id, level }: PlantCard): boolean => {
    const row = getCardConfig(id);
    if (!row || level >= GameDef.CardMax) return false;
    return count >= row.StarNumber[level - 1]! && player.Gem >= row.Diamond[level - 1]!;
  };
  const addActive = (): void => {
    const active = own().filter((card) => card.active);
    attrs = addUp(
      active.flatMap(({ id, level }) => {
        const row = getCardConfig(id);
        return row ? [{ key: row.Buff as CardBuffType, value: row.Multiple[level - 1]! }] : [];
      }),
    );
  };
  const changed = (id: number): void => {
    events.event('ON_CARD_UPDATE', { id });
    gameMgr.SaveData();
  };
  const getActiveCardValueByType = (type: CardBuffType): number => shareOf(attrs, type);
  buffs.sources.push(getActiveCardValueByType);

  return {
    /** The cards are dealt from now on. */
    init(): void {
      rows = sheet();
      addActive();
      rooms.cardBooks.init();
    },

    // What there is.

    getAllCfg: () => rows,
    getCardConfig,
    getCard,
    /** Also those that the player still lacks. */
    getAllCards: (): PlantCard[] =>
      rows.map(({ Level: id }) => getCard(id) ?? { id, count: 0, level: 1, unlock: false, active: false }),
    getUnlockCards: own,
    getUnlockCardsByClass: (type: number) => own().filter(({ id }) => getCardConfig(id)?.Class === type),
    /** Those in the garden come first, then rare ones. */
    sortCards: (cards: PlantCard[]): PlantCard[] =>
      cards.sort((a, b) => {
        if (a.active !== b.active) return Number(b.active) - Number(a.active);
        const [first, second] = [getCardConfig(a.id), getCardConfig(b.id)];
        return first && second ? rank(second) - rank(first) || a.id - b.id : 0;
      }),

    // How cards come, and how they grow.

    /** Any below the player's best plant, so never the last. */
    getCardReward: () => RandomBetweenInt(engine.random, 1, Math.min(player.GetMaxUnlockPlantLevel(), sheet().length)),
    getCardRewardList: (count = 1) =>
      Array.from({ length: count }, () => RandomBetweenInt(engine.random, 1, player.GetMaxUnlockPlantLevel())),
    addCard(level: number, copies = 1): void {
      const card = getCard(level);
      if (card) card.count += copies;
      else if (getCardConfig(level)) {
        own().push({ id: level, count: Math.max(0, copies - 1), level: 1, unlock: true, active: false });
        rooms.garden.addItem(level);
        events.event('ON_CARD_BOOK_UPDATE');
        rooms.cardBooks.check();
      }
      changed(level);
    },
    resetCardCount(level: number, count: number): void {
      const card = getCard(level);
      if (!card) return;
      card.count = count;
      changed(level);
    },
    /** One star more. */
    levelUp(level: number): void {
      const card = getCard(level);
      if (!card || !canLevelUp(card)) return;
      const { Diamond, StarNumber } = getCardConfig(level)!;
      const star = card.level - 1;
      card.count -= StarNumber[star]!;
      card.level += 1;
      if (card.active) addActive();
      player.Gem -= Diamond[star]!;
      changed(level);
    },
    /** One of them could have another star now. */
    hasRedPoint: (cards: readonly PlantCard[]) => cards.some(canLevelUp),
    onClickCard: (level: number) => rooms.game.windows.showWindow('WinCardLevelUp', level),

    // What those in the garden give.

    canPutPlant: () => rooms.garden.getEmptyBlock() !== undefined && own().some(({ active }) => !active),
    /** Its plant was put into the garden, or taken out. */
    changeCardActive(level: number, isActive = false): void {
      const card = getCard(level);
      if (!card || card.active === isActive) return;
      card.active = isActive;
      addActive();
    },
    getActiveCardAttrs: () => attrs,
    getActiveCardValueByType,
  };
}
export type PlantCards = ReturnType<typeof plantCards>;
