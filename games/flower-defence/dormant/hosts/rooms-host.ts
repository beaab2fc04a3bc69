import { together } from '#kit/dormant/together';
import type { ZkCommon } from '../../platform/zk-common';
import { zk_platform_web } from '../../platform/zk-platform-web';
import { type Host, noHost } from '../platform/host';

/** What the rooms see of the page's host. Rankings and other games come from its services, if it has any. */
export function roomsHost({ platform, sdk }: Pick<ZkCommon, 'platform' | 'sdk'>): Host {
  if (platform.host instanceof zk_platform_web) return noHost;
  return together('Ad' in sdk ? sdk : {}, platform.host, noHost) as Host;
}
