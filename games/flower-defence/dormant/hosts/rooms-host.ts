import { together } from '#kit/dormant/together';
import type { ZkCommon } from '../../platform/zk-common';
import { zk_platform_web } from '../../platform/zk-platform-web';
import { type Host, nobody } from '../platform/host';

/** What the rooms see of whoever hosts the page. Rankings and other games come from his services, if he has any. */
export function roomsHost({ platform, sdk }: Pick<ZkCommon, 'platform' | 'sdk'>): Host {
  if (platform.host instanceof zk_platform_web) return nobody;
  return together('Ad' in sdk ? sdk : {}, platform.host, nobody) as Host;
}
