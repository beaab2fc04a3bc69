/*
 * Gives three signs of 90 by 98 one shared build from `token`, so that they differ only in their
 * picture and their label.
 */
import { component } from '#engine/layout/component';
import { token } from '../../pages/components/nodes';

// Places to go that only other hosts show.

export class RankSign extends component({
  size: [90, 98],
  root: [...token('n0', 'n1', 'icon/favourite', 'n2', '排名')],
}) {}

export class ExchangeSign extends component({
  size: [90, 98],
  root: [...token('n0', 'n1', 'icon/coin', 'n2', '换金币')],
}) {}

export class MoreSign extends component({
  size: [90, 98],
  root: [...token('n0', 'n1', 'icon/gift', 'n2', '更多')],
}) {}
