/** Where the game can be offered besides its own page, which is channel 10. */
export interface GameChannel {
  readonly name: string;
  /** As its server knows it. */
  readonly GameVer: string;
  /** Platform, game and kit numbers. */
  readonly GameDomain: string;
  /** What proves the player's login there. */
  readonly token: 'token' | 'code' | 'ticket' | 'none';
}

export const channels: Readonly<Record<number, GameChannel>> = {
  2: { name: 'zeze', GameVer: '1.0.2', GameDomain: '3.1.3', token: 'token' },
  3: { name: 'qq', GameVer: '1.0.0', GameDomain: '3.1.2', token: 'code' },
  4: { name: 'oppo', GameVer: '1.0.3', GameDomain: '3.1.5', token: 'token' },
  5: { name: 'baidu', GameVer: '1.0.1', GameDomain: '3.1.11', token: 'code' },
  6: { name: 'wx', GameVer: '', GameDomain: '', token: 'none' },
  7: { name: 'toutiao', GameVer: '1.0.4', GameDomain: '3.1.19', token: 'code' },
  8: { name: 'uc', GameVer: '1.0.0', GameDomain: '1.1.21', token: 'code' },
  9: { name: 'qtt', GameVer: '1.0.0', GameDomain: '3.1.23', token: 'ticket' },
};
